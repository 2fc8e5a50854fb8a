using Engine;
using KestRune;

/// <summary>The density of the screen, also where the device reports a wrong one.</summary>
public static class KRNScreen
{
    static readonly PerGame<bool> initialized = new(false);
    static readonly PerGame<Dictionary<string, float>?> overrides = new(() => null);

    /// <summary>Dots per inch: from the remote configuration, or else from the list of known models, or else from the screen.</summary>
    public static float dpi
    {
        get
        {
            if (!initialized.Value) Init();
            var model = RunningGame.Current.Device.Model;
            if (overrides.Value?.TryGetValue(model, out var density) == true) return density;
            return KnownDensities.ByModel.TryGetValue(model, out density) ? density : RunningGame.Current.Screen.Density;
        }
    }

    public static void UpdateOverrides() =>
        overrides.Value = SDKCore.RemoteConfig.GetObject<Dictionary<string, float>>("ios_screen_dpi_overrides");

    static void Init()
    {
        SDKCore.RemoteConfig.Updated += UpdateOverrides;
        UpdateOverrides();
        initialized.Value = true;
    }
}
