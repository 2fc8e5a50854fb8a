namespace KestRune.TechArt;

/// <summary>Dots per inch by device model, for devices that report a wrong number.</summary>
public sealed class DpiOverridesConfig : Dictionary<string, float>
{
    public const string RemoteConfigKey = "ios_screen_dpi_overrides";
}
