namespace Kestrune.Analytics;

/// <summary>Knows how often each event was sent since the game was installed.</summary>
public interface IEventCounter
{
    void IncrementCount(string eventName);

    /// <summary>False, and 0, for a name that is not counted.</summary>
    bool TryGetEventCount(string eventName, out int count);

    /// <summary>From now on the name is counted in any case.</summary>
    void SetEventCount(string eventName, int count);
}
