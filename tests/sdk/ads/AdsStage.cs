using Engine;
using Kestrune.Ads;
using Kestrune.Ads.Proxy;
using Kestrune.Logging;
using Newtonsoft.Json.Linq;

namespace Tests.Sdk.Ads;

/// <summary>The ads alone, on a test's proxy, with a provider that the test feeds by hand.</summary>
sealed class AdsStage : IDisposable
{
    /// <param name="config">Members of the configuration. Unless they say otherwise there are the slots "a", "b" and "rv".</param>
    /// <param name="started">The ads have started, and every slot waits for its first answer.</param>
    public AdsStage(string config = "", bool started = true)
    {
        Headless = HeadlessGame.Start(setup => setup with { DiskTrouble = ThrowIfDiskIsFull });
        Headless.FrameTime = TimeSpan.FromSeconds(0.1);
        LoggerFactory.Default.Settings.LogLevel = Kestrune.Logging.LogLevel.Warning;
        SceneObject.Create("Blocker", new AdBlocker(Cover));
        Publish(config);
        Ads = new HandFedAds(Proxy, Source);
        Ads.DependenciesReady();
        if (started) Start();
    }

    public HeadlessGame Headless { get; }

    public TestProxy Proxy { get; } = new();

    public HandFedSource Source { get; } = new();

    public AdManager Ads { get; }

    public SceneObject Cover { get; } = new("Cover") { Active = false };

    public bool DiskIsFull { get; set; }

    public IEnumerable<string> EventNames => Proxy.Events.Select(sent => sent.Name);

    /// <summary>An entry of a slot, with more members if wanted.</summary>
    public static string Unit(string id, string more = "") => $$"""{ adunit: { mediation: 'hand', android_adunit_id: '{{id}}' }, {{more}} }""";

    public static string Slots(string slots) => $$"""interstitial_adslots: { adslots: { {{slots}} } },""";

    public void Publish(string config)
    {
        var whole = JObject.Parse($$"""
            {
              rewarded_video_prefetch_delay: 0,
              {{Slots($"a: {{ adunits: [{Unit("a")}] }}, b: {{ adunits: [{Unit("b")}] }}")}}
              rewarded_video_adslots: { adslots: { rv: { adunits: [{{Unit("rv")}}] } } },
              {{config}}
            }
            """);
        Proxy.Publish(whole.ToString());
    }

    public void Start() => Headless.ResultOf((Task<bool>)Ads.Init());

    public Dictionary<string, object?> Last(string eventName) => Proxy.Events.Last(sent => sent.Name == eventName).Payload!;

    /// <summary>Asks for an interstitial while every slot has one, and plays whatever comes. False when nothing did.</summary>
    public bool PlayInterstitial(string placement = "here")
    {
        Source.FillAll();
        var shown = Ads.ShowInterstitial(placement).WasShown;
        while (Source.OnScreen != null) Source.Play();
        return shown;
    }

    public void PlayRewardedVideo()
    {
        Source.FillAll();
        Ads.ShowRewardedVideo("shop");
        Source.Play();
    }

    public void Dispose() => Headless.Dispose();

    void ThrowIfDiskIsFull(string path)
    {
        if (DiskIsFull) throw new IOException("Full");
    }

    sealed class HandFedAds : AdManager
    {
        public HandFedAds(IProxy proxy, HandFedSource source)
            : base(proxy) => AdProviderFactory = source;

        protected override AdProvider CreateGoogleAdProvider() => new DummyAdProvider();

        protected override AdProvider CreateMetaAdProvider() => new DummyAdProvider();

        protected override AdProvider CreateLiftoffAdProvider() => new DummyAdProvider();

        protected override AdProvider CreateInMobiAdProvider() => new DummyAdProvider();

        protected override AdProvider CreateMolocoAdProvider() => new DummyAdProvider();

        protected override AdProvider CreateKestruneAdProvider() => new DummyAdProvider();
    }
}
