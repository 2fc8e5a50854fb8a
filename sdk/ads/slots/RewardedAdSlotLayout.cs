/*
 * Feeds CustomAdSlotLayout from the rewarded section of the configuration and has the manager make
 * rewarded units; when nothing is configured under the name, the existing units stay.
 */
namespace Kestrune.Ads;

/// <summary>One of the configuration's slots for rewarded videos.</summary>
public sealed class RewardedAdSlotLayout(AdManager adManager, string name) : CustomAdSlotLayout(adManager, name)
{
    protected override IAdUnit? GetAdUnit(string? mediation, string? adUnitId, string? tag, IAdUnitSettings settings) =>
        AdManager.GetRewardedAdUnit(mediation, adUnitId, tag, settings);

    protected override AdSlotLayoutData? GetAdSlotLayoutData() => AdManager.Config?.RewardedAdSlots?.AdSlots?.GetValueOrDefault(Name);
}
