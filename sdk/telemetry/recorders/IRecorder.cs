namespace Kestrune.Telemetry;

/// <summary>Follows a figure and its extremes while any user has voted for it to be active. Asking for a value takes a new reading.</summary>
public interface IRecorder
{
    event Action<long>? HighestValueUpdated;

    event Action<long>? LowestValueUpdated;

    long LastValue { get; }

    long HighestQueriedValue { get; }

    long LowestQueriedValue { get; }

    void VoteStart(string voter);

    void VoteStop(string voter);
}
