/*
 * Looks the slot up by name in the manager's current configuration at each reload; a missing
 * section or name gives null, and Reload then leaves the units as they are.
 */
namespace Kestrune.Ads;

/// <summary>One of the configuration's slots for interstitials.</summary>
public sealed class InterstitialAdSlotLayout(AdManager adManager, string name) : CustomAdSlotLayout(adManager, name)
{
    protected override IAdUnit? GetAdUnit(string? mediation, string? adUnitId, string? tag, IAdUnitSettings settings) =>
        AdManager.GetInterstitialAdUnit(mediation, adUnitId, tag, settings);

    protected override AdSlotLayoutData? GetAdSlotLayoutData() => AdManager.Config?.InterstitialAdSlots?.AdSlots?.GetValueOrDefault(Name);
}
