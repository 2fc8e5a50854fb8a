/*
 * Cuts a list of treatments down to four if it is longer, then takes the lower bounds of all but
 * the first as gates, since three gates divide four groups.
 */
namespace Kestrune.AgeVerification;

/// <summary>Turns treatments into the ages that divide them, of which a system takes three at most.</summary>
public static class IosAgeGateSelector
{
    public const int MaxGates = 3;
    public const int MaxBuckets = 4;

    /// <param name="treatments">The youngest first.</param>
    public static IReadOnlyList<int> SelectGates(IReadOnlyList<AgeTreatment>? treatments)
    {
        if (treatments == null) return [];
        if (treatments.Count > MaxBuckets)
        {
            // Keeps the first three and the last. With lower bounds none, 13, 16, 18 and 21, the
            // 18 is dropped and the gates are 13, 16, 21.
            AgeTreatment[] kept = [.. treatments.Take(MaxGates), treatments[^1]];
            AgeLog.Logger.Warning?.Log($"[Gate] {treatments.Count} treatment buckets exceed Apple's {MaxBuckets}-bucket limit — "
                + $"kept {Labels(kept)}, dropped {Labels(treatments.Take(MaxGates..^1))} "
                + "(older in-between boundaries collapse into the adult bucket)");
            treatments = kept;
        }

        // Missing bounds and duplicates fall out, so there may be fewer gates than groups less
        // one.
        return [.. treatments.Skip(1).Select(static treatment => treatment.From).OfType<int>().Distinct().Order()];
    }

    static string Labels(IEnumerable<AgeTreatment> treatments) => string.Join(',', treatments.Select(static treatment => treatment.Label));
}
