/*
 * Keeps only a position, waterfallLine, which failures move on and loads or resets return to 0,
 * while GetCpmFloor has CpmHelper sort the lines anew each time, so changed Settings take effect
 * at the next call.
 */
using Kestrune.Logging;

namespace Kestrune.Ads;

/// <summary>A waterfall: starts at the highest floor, steps down after each failed load, and goes back up after a load.</summary>
public sealed class CustomAdSlotLayoutCpmFloorProvider(IAdUnit adUnit) : CpmFloorProvider(adUnit)
{
    int waterfallLine;

    public CpmFloorSettings? Settings { get; set; }

    public override Task<float> GetCpmFloor()
    {
        var cpm = CpmHelper.CalculateWaterfallCpm(BaseCpmFloor, waterfallLine, Settings?.Waterfall, out var sorted);
        // Without a usable line the modulo below would divide by zero; the payload is cleared
        // because it may still describe an earlier waterfall.
        if (sorted.Count == 0)
        {
            AnalyticsPayload.Clear();
            Log.Logger.Info?.Log($"[RORIDU][Ads][CpmFloorProvider] Fixed cpm floor: {cpm} {AdUnit}");
            return Task.FromResult(cpm);
        }

        // With floors 10, 6 and 3, a third failure gives 3 % 3 = 0, and the waterfall starts over
        // at 10.
        waterfallLine %= sorted.Count;
        var (_, index, line) = sorted[waterfallLine];
        // The position in the configuration, not in the sorted list.
        AnalyticsPayload["waterfall_level_ordinal"] = index;
        AnalyticsPayload["waterfall_level_type"] = line.Type;
        AnalyticsPayload["waterfall_level_cpm_floor"] = line.Value;
        Log.Logger.Info?.Log($"[RORIDU][Ads][CpmFloorProvider] Waterfall cpm floor: line {waterfallLine} -> {cpm} {AdUnit}");
        return Task.FromResult(cpm);
    }

    public override void OnReset()
    {
        if (Settings is { ResetOnParentLoad: true }) waterfallLine = 0;
    }

    public override void OnLoaded() => waterfallLine = 0;

    public override void OnFailedToLoad() => waterfallLine++;
}
