namespace KestRune.LiveOps;

/// <summary>The first version of the client that can show a popup element.</summary>
[AttributeUsage(AttributeTargets.All, Inherited = false)]
public sealed class SDKVersionAttribute(string version) : Attribute
{
    public Version Version { get; } = new(version);
}
