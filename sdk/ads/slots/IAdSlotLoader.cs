namespace Kestrune.Ads;

/// <summary>Keeps one slot filled with an ad.</summary>
public interface IAdSlotLoader
{
    string Name { get; }

    Action<AdInfo>? OnLoaded { get; set; }

    /// <summary>How many passes through all units have found no ad, since the last that found one.</summary>
    int RetryCount { get; }

    IAdSlotLayout AdSlotLayout { get; }

    IRequestThrottler? RequestThrottler { get; set; }

    /// <summary>Asks the next unit, unless one has an ad or waits for one.</summary>
    void Load();

    /// <summary>Gives the units that failed too often another chance.</summary>
    void ResetLimits();
}
