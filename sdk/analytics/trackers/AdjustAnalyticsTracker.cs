using Engine;

namespace KestRune.Analytics;

/// <summary>Starts the Adjust manager, and gives it every event with its context.</summary>
public sealed class AdjustAnalyticsTracker : AnalyticsTracker
{
    public override void Init() => SDKCore.Adjust.Init().Forget();

    protected override void LogEventImplementation(Event e, DateTime? customTimestamp) => SDKCore.Adjust.SendEvent(e.Name, e.Context());
}
