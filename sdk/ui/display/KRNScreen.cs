using Engine;
using KestRune.TechArt;

namespace KestRune.UI;

/// <summary>The density of the screen, also where the device reports a wrong one.</summary>
public static class KRNScreen
{
    static readonly PerGame<bool> initialized = new(false);
    static readonly PerGame<DpiOverridesConfig?> overrides = new(() => null);

    /// <summary>Dots per inch. What the configuration says comes before what is known of the model.</summary>
    public static float dpi
    {
        get
        {
            LookForOverrides();
            var model = RunningGame.Current.Device.Model;
            if (overrides.Value?.TryGetValue(model, out var density) == true && density > 0) return density;
            return KnownDensities.ByModel.TryGetValue(model, out density) ? density : RunningGame.Current.Screen.Density;
        }
    }

    public static void UpdateOverrides() => overrides.Value = TechArtProxy.Instance?.GetDpiOverrides();

    static void LookForOverrides()
    {
        if (initialized.Value || TechArtProxy.Instance is not { Initialized: true } proxy) return;
        proxy.RemoteConfigUpdated += UpdateOverrides;
        UpdateOverrides();
        initialized.Value = true;
    }
}
