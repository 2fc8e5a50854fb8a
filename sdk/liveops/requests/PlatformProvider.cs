namespace KestRune.LiveOps;

/// <summary>Always names the same system.</summary>
public class PlatformProvider(Platform platform) : IPlatformProvider
{
    public Platform GetPlatform() => platform;
}
