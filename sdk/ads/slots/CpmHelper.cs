namespace Kestrune.Ads;

/// <summary>The two formulas for floors.</summary>
public static class CpmHelper
{
    /// <summary>The floor of that line, counted from the highest and round again; the base floor when no line is of a known type.</summary>
    public static float CalculateWaterfallCpm(
        float baseCpm, int line, CpmWaterfall? waterfall, out List<(float CalculatedValue, int Index, WaterfallLine Line)> sorted)
    {
        sorted = [];
        foreach (var (index, configured) in (waterfall?.Lines ?? []).Index())
        {
            if (configured?.Type == "fixed") sorted.Add((configured.Value, index, configured));
            else if (configured?.Type == "multiplier") sorted.Add((configured.Value * baseCpm, index, configured));
        }

        sorted.Sort((a, b) => b.CalculatedValue.CompareTo(a.CalculatedValue));
        return sorted.Count == 0 ? baseCpm : sorted[line % sorted.Count].CalculatedValue;
    }

    /// <param name="restriction">Where the floor starts and how it falls.</param>
    /// <param name="step">How often the rules were asked before.</param>
    public static float CalculateNewcomersRestrictionCpm(NewcomersCpmRestriction restriction, int step)
    {
        if (step >= restriction.AppliesForFirstNAdChecks) return 0;
        var lowered = restriction.InitialFloor - (restriction.StaticDecrease * step);
        return Math.Max(lowered * (float)Math.Pow(restriction.MultiplierDecrease, step), 0);
    }
}
