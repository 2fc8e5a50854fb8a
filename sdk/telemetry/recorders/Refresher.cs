using Kestrune.Telemetry.Proxy.Contracts;

namespace Kestrune.Telemetry;

/// <inheritdoc/>
public sealed class Refresher : IRefresher
{
    readonly IRefreshable[] refreshables;
    readonly ITelemetryLifecycleHelper appLifecycleHelper;
    readonly int intervalInSeconds = CollectorsConfig.RecorderPolling.IntervalInSeconds;
    float elapsedPollTime;

    public Refresher(IRefreshable[] refreshables, ITelemetryLifecycleHelper appLifecycleHelper)
    {
        this.refreshables = refreshables;
        this.appLifecycleHelper = appLifecycleHelper;
        foreach (var refreshable in refreshables) refreshable.ActiveStateChanged += Setup;
    }

    public event Action? Refreshed;

    public void Setup()
    {
        appLifecycleHelper.Update -= OnUpdate;
        if (refreshables.Any(static refreshable => refreshable.IsActive)) appLifecycleHelper.Update += OnUpdate;
    }

    void OnUpdate(float seconds)
    {
        elapsedPollTime += seconds;
        if (elapsedPollTime < intervalInSeconds) return;
        elapsedPollTime = 0;
        foreach (var refreshable in refreshables)
        {
            if (refreshable.IsActive) refreshable.Refresh();
        }

        Refreshed?.Invoke();
    }
}
