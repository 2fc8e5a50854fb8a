namespace KestRune.LiveOps;

/// <summary>Gives a creative generation step its place in the order of steps.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class CustomStepCreativeGenerationAttribute(int order) : Attribute
{
    public int Order => order;
}
