using Engine;
using Kestrune.Logging;

namespace Kestrune.Analytics;

/// <summary>The sink for the game server. There is one queue file, so all of these share one core.</summary>
public sealed class KestruneAnalyticsSink : IAnalyticsSink
{
    static readonly PerGame<AnalyticsSinkCore?> shared = new(() => null);

    readonly AnalyticsSinkCore core;

    /// <exception cref="InvalidOperationException">An earlier sink was made over another kind of proxy.</exception>
    public KestruneAnalyticsSink(ILogger logger, IAnalyticsProxy proxy)
    {
        core = shared.Value ??= new AnalyticsSinkCore(logger, proxy);
        if (core.Proxy.GetType() == proxy.GetType()) return;
        logger.Warning?.Log("A different proxy type was provided; default proxy from initialization will be used.");
        throw new InvalidOperationException("Cannot mix different types of proxy with default initialization.");
    }

    [Obsolete("This constructor is deprecated. Use new KestruneAnalyticsSink(logger, proxy) instead.")]
    public KestruneAnalyticsSink(IAnalyticsProxy proxy)
        : this(LoggerFactory.Default.GetAnalyticsLogger(), proxy)
    {
    }

    public void Initialize() => core.Initialize();

    public void SendEvent(AnalyticsEvent analyticsEvent) => core.SendEvent(analyticsEvent);
}
