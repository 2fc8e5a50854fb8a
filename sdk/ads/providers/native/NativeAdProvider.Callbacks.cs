/*
 * Turns the adapter's JSON messages into the provider's ad events. ProcessCallback logs the
 * message, parses it and picks the listeners by the text under "action". Load, click and revenue
 * messages are raised directly, while those that end a show pass through the ShowCallback on which
 * the Show method called Begin. Both converters are virtual, so a subclass can read other fields.
 */
using System.Globalization;
using KestRune.Network;
using Newtonsoft.Json;
using Payload = System.Collections.Generic.Dictionary<string, object?>;

namespace Kestrune.Ads;

public abstract partial class NativeAdProvider
{
    /// <summary>
    /// The JSON text "null" parses to a null dictionary, which is turned into an exception here.
    /// </summary>
    protected static Payload ReadPayload(string json) =>
        JSON.Deserialize<Payload>(json) ?? throw new JsonException("An adapter's callback is empty.");

    protected virtual void ProcessCallback(string json)
    {
        Logger.Verbose?.Log($"{Prefix} MessageFromNative \"{Secrets.HideInJson(json)}\"");
        var payload = ReadPayload(json);
        // A message without the key "action" throws, whereas an action that is unknown or not a
        // text matches no case and is ignored.
        switch (payload["action"] as string)
        {
            case "OnInterstitialLoadedEvent": Raise(InterstitialAdLoaded); break;
            case "OnInterstitialLoadFailedEvent": Report(InterstitialAdFailedToLoad); break;
            case "OnInterstitialAdFailedToDisplayEvent": interstitialCallback.FinishAfter(() => Report(InterstitialAdFailedToDisplay)); break;
            case "OnInterstitialHiddenEvent": interstitialCallback.FinishAfter(() => Raise(InterstitialAdHidden)); break;
            // The shown event follows the message about paid revenue, not one about the display.
            case "OnInterstitialAdRevenuePaidEvent": Raise(InterstitialAdShown); break;
            case "OnInterstitialClickedEvent": Raise(InterstitialAdClicked); break;
            case "OnRewardedAdLoadedEvent": Raise(RewardedAdLoaded); break;
            case "OnRewardedAdLoadFailedEvent": Report(RewardedAdFailedToLoad); break;
            case "OnRewardedAdFailedToDisplayEvent": rewardedVideoCallback.FinishAfter(() => Report(RewardedAdFailedToDisplay)); break;
            case "OnRewardedAdHiddenEvent": rewardedVideoCallback.FinishAfter(() => Raise(RewardedAdHidden)); break;
            case "OnRewardedAdRevenuePaidEvent": Raise(RewardedAdShown); break;
            case "OnRewardedAdClickedEvent": Raise(RewardedAdClicked); break;
            case "OnRewardedAdReceivedRewardEvent": rewardedVideoCallback.Earn(RewardedAdEarned); break;
        }

        // Without listeners the payload is not converted at all. The conversion runs inside the
        // guard, together with the listeners.
        void Raise(Action<AdInfo>? listeners) => Guard.Run(() => listeners?.Invoke(ConvertAdInfo(payload)));

        void Report(Action<ErrorInfo>? listeners) => Guard.Run(() => listeners?.Invoke(ConvertErrorInfo(payload)));
    }

    /// <summary>
    /// The ad unit and network keys must be present, or the lookup throws. A missing revenue
    /// becomes -1, which keeps it apart from a reported 0.
    /// </summary>
    protected virtual AdInfo ConvertAdInfo(Payload payload) => new()
    {
        AdUnitId = payload["adunit_id"] as string,
        NetworkName = payload["network_name"] as string,
        CreativeId = payload.TryGetValue("creative_id", out var creative) ? (string?)creative : "null",
        Revenue = payload.TryGetValue("revenue", out var revenue) ? Convert.ToDouble(revenue, CultureInfo.InvariantCulture) : -1,
    };

    protected virtual ErrorInfo ConvertErrorInfo(Payload payload) =>
        new() { AdUnitId = payload["adunit_id"] as string, Message = payload.GetValueOrDefault("error_message") as string };
}
