using Engine;
using Newtonsoft.Json.Linq;

namespace Platform;

/// <summary>What the system knows of the game's own package.</summary>
public static class PackageManager
{
    public static readonly Answer<int> VersionCode =
        new("version_code", "the number of the installed build; the game's own", () => RunningGame.Current.Setup.BuildNumber);

    /// <summary>Values that were packaged for other programs to read.</summary>
    public static JObject Metadata => RunningGame.Current.Resources.Asset<JObject>("AppMetadata") ?? [];
}
