/*
 * Runs the telemetry module in a headless game and plays the surroundings it asks for: this one
 * object is its proxy, its remote configuration and its startup information. The first Measure or
 * Configure creates and initialises the module, and later calls raise TelemetryConfigUpdated. Run
 * then lets frames pass, and TakeReports turns the events gathered in the shared SentEvents into
 * short texts and empties it.
 */
using Engine;
using KestRune;
using Kestrune.Analytics;
using Kestrune.Telemetry;
using Kestrune.Telemetry.Helpers;
using Kestrune.Telemetry.Proxy.Contracts;
using Kestrune.Telemetry.Proxy.Platform;
using Newtonsoft.Json;
using Platform;

namespace Tests.Sdk.Telemetry;

/// <summary>Telemetry alone in an empty game, with a configuration that the test changes.</summary>
sealed class MeasuredGame : ITelemetryProxy, ITelemetryRemoteConfig, ITelemetryStartupInfoProvider, IDisposable
{
    readonly SentEvents sent = new();

    public MeasuredGame(string? overrides = null, bool first = true, Func<GameSetup, GameSetup>? change = null)
    {
        string[] arguments = overrides == null ? [] : ["--telemetry_config", overrides];
        // The arguments are set last and replace any that the change callback sets, so a telemetry
        // configuration has to come through overrides.
        Headless = HeadlessGame.Start(setup => (change?.Invoke(setup) ?? setup) with { Arguments = arguments });
        FirstStartup = first;
        SDKCore.InitSceneObject();
        // A roomy machine is the default. A test can set other values before its first Measure,
        // which is when the module is created.
        Processor.Cores.Value = 8;
        MachineMemory.Total.Value = 8L << 30;
        LifecycleHelper = new PlatformTelemetryLifecycleHelper();
        Ads = new PlatformTelemetryAdsHelper();
    }

    public event Action<ITelemetryConfigData?>? TelemetryConfigUpdated;

    public HeadlessGame Headless { get; }

    public ITelemetry Module { get; private set; } = null!;

    public PlatformTelemetryAdsHelper Ads { get; }

    public ITelemetryLifecycleHelper LifecycleHelper { get; }

    public ITelemetryConfigData? Config { get; private set; }

    public bool FirstStartup { get; }

    IAnalytics ITelemetryProxy.Analytics => sent;

    ITelemetryAdsHelper ITelemetryProxy.AdsHelper => Ads;

    Kestrune.Logging.ILogger ITelemetryProxy.Logger => LoggerHelper.Logger;

    ITelemetryRemoteConfig ITelemetryProxy.RemoteConfig => this;

    ITelemetryStartupInfoProvider ITelemetryProxy.StartupInfoProvider => this;

    public long GetTimeFromStartup() => 0;

    /// <summary>Starts telemetry, or tells it of a new configuration.</summary>
    /// <param name="metrics">With blanks between them.</param>
    /// <param name="more">Further members of the section.</param>
    public void Measure(string metrics, string more = "") =>
        Configure(JsonConvert.DeserializeObject<TelemetryConfig>(
            $"{{ enabled: true, enabled_metrics: {JsonConvert.SerializeObject(metrics.Split(' '))}, {more} }}"));

    public void Configure(ITelemetryConfigData? config)
    {
        // Stored before the event is raised, so that handlers, and a module created below, find
        // the new value here.
        Config = config;
        TelemetryConfigUpdated?.Invoke(config);
        // Later calls end here, having raised the event. The first goes on to create the module
        // even if the configuration is null.
        if (Module != null) return;
        Module = new TelemetryFactory(this).Create();
        Module.Initialize();
    }

    public void Run(double seconds, int framesPerSecond = 4)
    {
        // At 4 frames per second a frame takes 250 ms, so 10 seconds are 40 frames. The rate stays
        // set on Headless afterwards.
        Headless.FrameTime = TimeSpan.FromSeconds(1) / framesPerSecond;
        Headless.Run(seconds);
    }

    /// <summary>What was reported since the last look, such as "FPS_Average 60" or "Memory_High_Watermark 300 shop".</summary>
    public string[] TakeReports()
    {
        // Must be an array before the list is cleared, since a lazy query would then find nothing.
        string[] reports = [.. sent.Events.Select(Describe)];
        sent.Events.Clear();
        return reports;
    }

    public void Dispose() => Headless.Dispose();

    static string Describe(AnalyticsEvent report)
    {
        var payload = report.Payload!;
        // A text value wins over a number. Numbers get at most one decimal and an invariant point:
        // 64.0 becomes "64".
        var value = payload.GetValueOrDefault("value_string") ?? FormattableString.Invariant($"{payload["value_float"]:0.#}");
        return $"{report.Name["Telemetry_".Length..]} {value} {payload.GetValueOrDefault("placement")}".TrimEnd();
    }
}
