namespace Platform;

/// <summary>What the machine computes with.</summary>
public static class Processor
{
    public static readonly Answer<int> Cores =
        new("cores", "how many cores the processor has; this machine's", () => Environment.ProcessorCount);
}
