using Kestrune.BuildNumber;

namespace KestRune;

/// <summary>The number of this build of the game, as text.</summary>
public static class BuildNumber
{
    public static string GetBuildNumber() => BuildNumberProvider.BuildNumber;
}
