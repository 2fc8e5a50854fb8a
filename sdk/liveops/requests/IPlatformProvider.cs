namespace KestRune.LiveOps;

/// <summary>Says which system the game runs on.</summary>
public interface IPlatformProvider
{
    Platform GetPlatform();
}
