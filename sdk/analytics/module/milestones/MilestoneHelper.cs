/*
 * Compares an event's count with its milestones and, on a match, sends the same event object to
 * the sinks under a new name. The count is only read here, so it has to be raised before the call.
 */
using System.Globalization;

namespace Kestrune.Analytics;

/// <summary>Sends an event again under names that hold its count, when that count is a milestone.</summary>
sealed class MilestoneHelper(Analytics analytics, IAnalyticsProxy proxy)
{
    Dictionary<string, int[]?>? serverMilestones;

    public int[]? GetMilestonesForEvent(string eventName)
    {
        // Asked for again at each call until there is a dictionary, which is then kept.
        serverMilestones ??= proxy.GetConfigData().AnalyticsMilestones;
        // A server entry wins even when its value is null, and the event then has no milestones.
        return serverMilestones != null && serverMilestones.TryGetValue(eventName, out var milestones)
            ? milestones
            : analytics.AttributeMilestones.GetValueOrDefault(eventName);
    }

    public void SendMilestoneEvent(AnalyticsEvent analyticsEvent)
    {
        var name = analyticsEvent.Name;
        if (GetMilestonesForEvent(name) is not { } milestones) return;
        if (!analytics.EventCounter.TryGetEventCount(name, out var count) || !milestones.Contains(count)) return;

        // With the name win, the count 10 and the format win_{0}_times, win_10 goes out first and
        // win_10_times second.
        SendAs($"{name}_{count}");
        if (analytics.MilestoneFormats.TryGetValue(name, out var format)) SendAs(string.Format(CultureInfo.InvariantCulture, format, count));

        void SendAs(string milestoneName)
        {
            analyticsEvent.Name = milestoneName;
            Analytics.SendToSinks(analyticsEvent);
        }
    }
}
