namespace Kestrune.Telemetry;

/// <inheritdoc cref="IRecorder"/>
public sealed class Recorder(IProfilerRecorder recorder) : IRecorder, IRefreshable
{
    readonly HashSet<string> enableVoters = [];
    long lastValue;
    long highestQueriedValue = long.MinValue;
    long lowestQueriedValue = long.MaxValue;

    public event Action<long>? HighestValueUpdated;

    public event Action<long>? LowestValueUpdated;

    public event Action? ActiveStateChanged;

    public bool IsActive { get; private set; }

    public long LastValue => Refreshed().lastValue;

    public long HighestQueriedValue => Refreshed().highestQueriedValue;

    public long LowestQueriedValue => Refreshed().lowestQueriedValue;

    public void VoteStart(string voter)
    {
        enableVoters.Add(voter);
        FollowVotes();
    }

    public void VoteStop(string voter)
    {
        enableVoters.Remove(voter);
        FollowVotes();
    }

    public void Refresh()
    {
        if (!IsActive) return;
        lastValue = recorder.LastValue;
        if (lastValue > highestQueriedValue)
        {
            highestQueriedValue = lastValue;
            HighestValueUpdated?.Invoke(lastValue);
        }

        if (lastValue < lowestQueriedValue)
        {
            lowestQueriedValue = lastValue;
            LowestValueUpdated?.Invoke(lastValue);
        }
    }

    Recorder Refreshed()
    {
        Refresh();
        return this;
    }

    void FollowVotes()
    {
        var wanted = enableVoters.Count > 0;
        if (wanted == recorder.IsRunning) return;
        if (wanted) recorder.Start();
        else recorder.Stop();
        IsActive = wanted;
        ActiveStateChanged?.Invoke();
    }
}
