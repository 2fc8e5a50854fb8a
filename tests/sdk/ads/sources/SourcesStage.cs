using Backend;
using Blackjack.Look;
using Engine;
using KestRune;
using Kestrune.Ads;
using Kestrune.Logging;
using Newtonsoft.Json.Linq;
using Platform;

namespace Tests.Sdk.Ads;

/// <summary>The ads with their real providers, the stand-ins behind those and the game's own server, but no game.</summary>
sealed class SourcesStage : ServedGame
{
    public const string Host = "https://ads.kestrune.example";
    public const string AdvertisingId = "11111111-2222-3333-4444-555555555555";

    readonly string[] arguments;

    public SourcesStage(params string[] arguments)
    {
        this.arguments = arguments;
        Server.Received += Requests.Add;
        Open();
    }

    public List<ServerRequest> Requests { get; } = [];

    public TestProxy Proxy { get; private set; } = null!;

    public AdManager Ads { get; private set; } = null!;

    public IAdUnit Interstitial => Ads.InterstitialAdSlotLoaders[0].AdSlotLayout.AdUnits[0];

    public IAdUnit Rewarded => Ads.RewardedVideoAdSlotLoaders[0].AdSlotLayout.AdUnits[0];

    public IEnumerable<string> Errors => Headless.Errors();

    /// <summary>An entry of a slot, with a fixed floor if wanted.</summary>
    public static string Unit(string mediation, string id, float? floor = null, string custom = "")
    {
        var waterfall = floor == null ? "null" : FormattableString.Invariant($"{{ lines: [{{ type: 'fixed', value: {floor} }}] }}");
        return $"{{ adunit: {{ mediation: '{mediation}', android_adunit_id: '{id}', {custom} }}, cpm_floor: {{ waterfall: {waterfall} }} }}";
    }

    /// <summary>One slot for each text, which lists its entries.</summary>
    public static string Interstitials(params string[] slots) => Slots("interstitial_adslots", slots);

    public static string RewardedVideos(params string[] slots) => Slots("rewarded_video_adslots", slots);

    /// <summary>Starts the ads with these members of the configuration, and gives the first loads their time.</summary>
    public void Start(string config)
    {
        Publish(config);
        Ads.DependenciesReady();
        Headless.ResultOf((Task<bool>)Ads.Init());
        Run(2);
    }

    public void Publish(string config) => Proxy.Publish(JObject.Parse($"{{ rewarded_video_prefetch_delay: 0, {config} }}").ToString());

    public void Restart(string config)
    {
        Headless.Game.SaveNow();
        Kill();
        Open();
        Start(config);
    }

    public AdShowResult ShowInterstitial() => Ads.ShowInterstitial(Placements.InterstitialAlwaysShow);

    public List<Dictionary<string, object?>> Sent(string eventName) =>
        [.. Proxy.Events.Where(sent => sent.Name == eventName).Select(sent => sent.Payload!)];

    public Dictionary<string, object?> Last(string eventName) => Sent(eventName)[^1];

    static string Slots(string kind, string[] slots) =>
        $"{kind}: {{ adslots: {{ {string.Join(',', slots.Select((units, i) => $"slot{i}: {{ adunits: [{units}] }}"))} }} }},";

    void Open()
    {
        Open(setup => setup with { Arguments = arguments });
        Headless.FrameTime = TimeSpan.FromSeconds(0.05);
        Theme.Fill(Headless.Game.Style);
        LoggerFactory.Default.Settings.LogLevel = Kestrune.Logging.LogLevel.Verbose;
        AdMarket.Length.Value = 1;
        Proxy = new TestProxy { AdvertisingId = AdvertisingId, Downloader = FileDownloader.Instance };
        Ads = new AdManager(Proxy);
    }
}
