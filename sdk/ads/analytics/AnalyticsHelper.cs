/*
 * Builds payloads in two layers and sends them. The ad unit's values go in first, then those of
 * its ad, and LogEvent adds the mediation last. The dictionary passed in is itself changed and
 * returned, so it should not be shared between events.
 */
namespace Kestrune.Ads;

/// <summary>Fills in the values that many events of the ads share.</summary>
public sealed class AnalyticsHelper(AdManager adManager)
{
    /// <summary>Names the primary provider as the mediation, unless the payload names another.</summary>
    public void LogEvent(string eventName, Dictionary<string, object?>? payload = null)
    {
        payload ??= [];
        // TryAdd leaves a mediation written by SetAdUnitAnalyticsPayload in place. Without a
        // provider the value is an empty text.
        payload.TryAdd("mediation", adManager.AdProvider?.Name ?? "");
        adManager.Proxy.Analytics.SendAdEvent(eventName, payload);
    }

    public Dictionary<string, object?> SetAdInfoAnalyticsPayload(Dictionary<string, object?> payload, AdInfo adInfo)
    {
        payload["adunit"] = adInfo.AdUnitId;
        payload["network"] = adInfo.NetworkName;
        payload["creative_id"] = adInfo.CreativeId;
        payload["revenue"] = adInfo.DecimalRevenue;
        payload["revenue_precision"] = adInfo.RevenuePrecision;
        if (!string.IsNullOrEmpty(adInfo.AuctionId)) payload["auction_id"] = adInfo.AuctionId;
        return payload;
    }

    public Dictionary<string, object?> SetAdUnitAnalyticsPayload(Dictionary<string, object?> payload, IAdUnit adUnit)
    {
        payload["ad_type"] = adUnit.AnalyticsType;
        payload["cpm_floor"] = adUnit.CpmFloor;
        payload["adunit_tag"] = adUnit.Tag;
        payload["mediation"] = adUnit.Mediation;
        payload["ranking_revenue"] = adUnit.RankingRevenue;
        payload["ad_slot_id"] = adUnit.AdSlotId;
        // Merged before the ad's values, so on a shared key such as "revenue" the ad's value
        // stands.
        payload.Merge(adUnit.CpmFloorProvider?.AnalyticsPayload);
        return SetAdInfoAnalyticsPayload(payload, adUnit.AdInfo);
    }
}
