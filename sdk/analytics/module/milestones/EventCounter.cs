namespace Kestrune.Analytics;

/// <summary>Counts events by name.</summary>
public sealed class EventCounter(bool enabled) : IEventCounter
{
    readonly Dictionary<string, int> counts = [];

    public void IncrementCount(string eventName)
    {
        if (TryGetEventCount(eventName, out var count) || enabled) SetEventCount(eventName, count + 1);
    }

    public bool TryGetEventCount(string eventName, out int count) => counts.TryGetValue(eventName, out count);

    public void SetEventCount(string eventName, int count) => counts[eventName] = count;
}
