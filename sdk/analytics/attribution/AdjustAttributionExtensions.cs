/*
 * Copies an attribution into a new dictionary at each call. The keys are literals, so renaming a
 * property leaves the stored names as they are, while changing a key breaks readers of the old
 * name. Every key is present, even without a value.
 */
using Newtonsoft.Json.Linq;
using Platform;

namespace KestRune.Analytics;

/// <summary>An attribution as it is stored, and sent to the game server.</summary>
public static class AdjustAttributionExtensions
{
    public static Dictionary<string, JToken?> AsDictionary(this AdjustAttribution attribution) => new()
    {
        ["TrackerToken"] = attribution.TrackerToken,
        ["TrackerName"] = attribution.TrackerName,
        ["Network"] = attribution.Network,
        ["Campaign"] = attribution.Campaign,
        ["Adgroup"] = attribution.Adgroup,
        ["Creative"] = attribution.Creative,
        ["ClickLabel"] = attribution.ClickLabel,
        ["CostType"] = attribution.CostType,
        ["CostAmount"] = attribution.CostAmount,
        ["CostCurrency"] = attribution.CostCurrency,
        ["FbInstallReferrer"] = attribution.FbInstallReferrer,
    };
}
