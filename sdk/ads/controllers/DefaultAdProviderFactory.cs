/*
 * Registers a constructor for each provider under its name, chooses a name and runs only that
 * constructor, so the others are never built. Subclasses add providers by overriding
 * RegisterAdProviders.
 */
using Engine;
using Kestrune.Logging;

namespace Kestrune.Ads;

/// <summary>Makes the primary provider by its name; a tester's stored setting can name another one than the usual.</summary>
public class DefaultAdProviderFactory(AdManager adManager) : IAdProviderFactory
{
    public const string AdProviderNameOverridePrefsKey = "KRN_AdManager_AdProviderNameOverride";

    protected readonly OrderedDictionary<string, Func<AdProvider>> adProviderFactories = [];
    protected string defaultAdProviderName = "";

    public virtual AdProvider Create()
    {
        // Registration runs at each call; assigning by key replaces an earlier entry, where Add
        // would throw.
        RegisterAdProviders();
        Log.Info($"[RORIDU][Ads] Available ad providers: [{string.Join(", ", adProviderFactories.Keys)}]");
        // The stored setting comes first, then the configuration, then the default name.
        var name = RunningGame.Current.Settings.GetText(AdProviderNameOverridePrefsKey, adManager.Config?.Mediation ?? defaultAdProviderName)!;
        if (!adProviderFactories.ContainsKey(name))
        {
            Log.Error($"[RORIDU][Ads] Unknown AdProvider name \"{name}\". Falling back to \"{defaultAdProviderName}\"");
            // The default must itself be registered, or the lookup below throws.
            name = defaultAdProviderName;
        }

        Log.Info($"[RORIDU][Ads] Using AdProvider \"{name}\"");
        return adProviderFactories[name]();
    }

    protected virtual void RegisterAdProviders()
    {
        adProviderFactories["dummy"] = () => new DummyAdProvider();
        adProviderFactories["max"] = () => new MAXAdProvider();
        defaultAdProviderName = "max";
    }
}
