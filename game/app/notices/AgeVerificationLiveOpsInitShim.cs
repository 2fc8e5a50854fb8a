using Engine;
using KestRune;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Blackjack;

/// <summary>
/// Live-ops starts before the player's age is known. Each launch therefore saves its result, for the first request of the next launch.
/// </summary>
public static class AgeVerificationLiveOpsInitShim
{
    const string CacheSetting = "KRN_AV_FullPayload_Cache";
    const string AttributesSetting = "KRN_LiveOps_Attributes";

    static RunningGame Game => RunningGame.Current;

    /// <summary>Call it before live-ops starts, which reads its stored attributes only then.</summary>
    public static void SeedBeforeInit() => new Action(Seed).SafeInvoke();

    public static async void CacheForNextLaunch()
    {
        if (SDK.AgeVerification is not { IsAvailable: true } verification) return;
        await verification.ReadyAsync;
        var payload = new Dictionary<string, string>();
        await verification.DecorateAsync(payload, targetUrl: "liveops_init", fullPayload: true);
        if (payload.Count > 0) Game.Settings.SetText(CacheSetting, JsonConvert.SerializeObject(payload));
    }

    static void Seed()
    {
        var cached = JSON.Deserialize<Dictionary<string, string>>(Game.Settings.GetText(CacheSetting));
        if (cached is not { Count: > 0 }) return;
        var attributes = StoredAttributes();
        foreach (var (name, value) in cached) attributes[name] = value;
        Game.Settings.SetText(AttributesSetting, attributes.ToString(Formatting.None));
    }

    static JObject StoredAttributes()
    {
        try
        {
            // Texts that look like dates must stay texts.
            return JSON.Deserialize<JToken>(Game.Settings.GetText(AttributesSetting)) as JObject ?? [];
        }
        catch (JsonException)
        {
            return [];
        }
    }
}
