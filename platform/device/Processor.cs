namespace Platform;

/// <summary>Facts about the machine's processor.</summary>
public static class Processor
{
    public static readonly Answer<int> Cores =
        new("cores", "how many cores the processor has; this machine's", () => Environment.ProcessorCount);
}
