namespace Kestrune.Ads;

/// <summary>What an ad unit is told about itself. Every value may change while the game runs.</summary>
public interface IAdUnitSettings
{
    string? AdUnitId { get; }

    /// <summary>Failed loads after which the slot skips the unit; -1 for no limit.</summary>
    int RequestCountLimit { get; }

    double RevenueMultiplier { get; }

    /// <summary>A setting that only the unit's provider knows.</summary>
    T Get<T>(string key, T defaultValue);
}
