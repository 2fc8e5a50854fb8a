/*
 * Builds the object graph of the telemetry collectors and passes configuration changes on to it.
 * Two recorders, one for used and one for available memory, are shared by the collectors that need
 * them, by the low memory monitor and by the refresher. SetupCollectors hands the wanted metrics
 * to each collector and then sets up the refresher and the monitor. NotifyGameIsPlayable goes to
 * the load time collector alone and may come before or after SetupCollectors.
 */
using Kestrune.Logging;
using Kestrune.Telemetry.Helpers;
using Kestrune.Telemetry.Proxy.Contracts;

namespace Kestrune.Telemetry;

/// <summary>Makes every collector, and the memory recorders that they share.</summary>
public sealed class CollectorsRegistry : ICollectorsRegistry
{
    /// <summary>
    /// Also an element of the array, but kept by its own type because IMetricCollector has no
    /// ReportLoadTime.
    /// </summary>
    readonly LoadTimeCollector loadTimeCollector;
    readonly LowMemoryMonitor lowMemoryMonitor;
    readonly IRefresher refresher;
    readonly IMetricCollector[] collectors;

    public CollectorsRegistry(
        ITelemetryLifecycleHelper lifecycle,
        IMetricReporter reporter,
        ITelemetryAdsHelper ads,
        ITelemetryRemoteConfig remoteConfig,
        ITelemetryStartupInfoProvider startup,
        ILogger logger)
    {
        var memory = new MemoryHelper();
        var used = new Recorder(new UsedMemoryProfilerRecorder(memory));
        var available = new Recorder(new AvailableMemoryProfilerRecorder(memory));
        lowMemoryMonitor = new LowMemoryMonitor(remoteConfig, available, logger);
        // Must see the same recorder instances as the collectors, since those cast their votes on
        // them.
        refresher = new Refresher([used, available, lowMemoryMonitor], lifecycle);

        var isFirstTime = startup.FirstStartup || CollectorsConfig.Common.ForceFirstStartup;
        loadTimeCollector = new LoadTimeCollector(isFirstTime, reporter, logger);
        collectors =
        [
            loadTimeCollector,
            new FPSCollector(lifecycle, reporter, logger),
            new RuntimeMemoryCollector(lifecycle, used, reporter, logger),
            new ThermalStateCollector(lifecycle, reporter, logger),
            new BatteryCollector(lifecycle, reporter, logger),
            new ResumeTimeCollector(lifecycle, ads, reporter, logger),
            new AppInstallSizeCollector(isFirstTime, reporter, logger),
            new DataDownloadVolumeCollector(lifecycle, isFirstTime, reporter, logger),
            new RuntimeMemorySnapshotCollector(ads, remoteConfig, used, reporter, logger),
            new MemoryHighWatermarkCollector(ads, remoteConfig, used, reporter, logger),
            new LowMemoryStateCollector(lowMemoryMonitor, available, reporter, logger),
            new LMKsConfidenceCollector(lifecycle, ads, lowMemoryMonitor, available, reporter, logger),
        ];
    }

    public void SetupCollectors(Metric[] metrics)
    {
        // Collectors come first, so that their votes and event handlers are in place when the
        // refresher and the monitor are set up.
        foreach (var collector in collectors) collector.Setup(metrics);
        refresher.Setup();
        lowMemoryMonitor.Setup();
    }

    public void NotifyGameIsPlayable() => loadTimeCollector.ReportLoadTime(StartupTimeHelper.GetTimeFromStartup());
}
