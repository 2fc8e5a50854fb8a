using Engine;
using Newtonsoft.Json.Linq;

namespace Kestrune.Ads;

/// <summary>Builds the parts of a bid request that are the same for all bidders.</summary>
static class BidRequests
{
    static DeviceFacts Device => RunningGame.Current.Device;

    /// <summary>Adds the device, the app, the terms of the auction and the impression to what a bidder's request begins with.</summary>
    public static JObject Complete(JObject request, JObject app, JObject impression, string? idfa)
    {
        var system = Device.OperatingSystem.Replace("iOS ", "", StringComparison.Ordinal);
        app["ver"] = Device.AppVersion;
        app["bundle"] = Device.BundleIdentifier;
        request["device"] = new JObject { ["ifa"] = idfa, ["lmt"] = 0, ["dnt"] = 0, ["os"] = "android", ["osv"] = system };
        request["app"] = app;
        request["regs"] = new JObject { ["coppa"] = 0 };
        request["test"] = NativeAdProvider.TestMode ? 1 : 0;
        request["at"] = 2;
        request["tmax"] = 2000;
        request["cur"] = new JArray("USD");
        request["imp"] = new JArray(impression);
        return request;
    }

    public static JObject Impression(string adUnitId, float cpmFloor) => new()
    {
        ["id"] = "wont-affect-bidding-but-cant-be-null",
        ["instl"] = 1,
        ["tagid"] = adUnitId,
        ["bidfloor"] = cpmFloor,
        ["banner"] = new JObject { ["w"] = 0, ["h"] = 0 },
    };
}
