namespace KestRune.LiveOps;

/// <summary>Tells such a tool when a step's turn is.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class CustomStepCreativeGenerationAttribute(int order) : Attribute
{
    public int Order => order;
}
