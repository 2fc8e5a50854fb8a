/*
 * Picks one creative out of those that are ready, by a draw weighted with Probability or by a
 * running counter, and logs the candidates with the chosen one marked.
 */
using Engine;
using Kestrune.Logging;
using static Kestrune.Ads.KestruneAds.KestruneAdProvider;

namespace Kestrune.Ads.KestruneAds;

/// <summary>Chooses the next house video, by weight or in turn.</summary>
sealed class CreativeChooser
{
    readonly ILogger logger = Log.Logger;
    int selectCreativeCounter;

    public KestruneCreative? Choose(KestruneCreative[] ready, bool byWeight)
    {
        if (ready.Length == 0) return null;
        var chosen = byWeight ? ByWeight(ready) : InTurn(ready);
        foreach (var one in ready) logger.Verbose?.Log($"{Prefix}  {(one == chosen ? ">" : " ")} {one.Id} {one.VideoUrl} {one.Probability}");
        return chosen;
    }

    KestruneCreative ByWeight(KestruneCreative[] ready)
    {
        var total = ready.Sum(creative => creative.Probability);
        var drawn = RunningGame.Current.Chance.Between(0, total);
        logger.Info?.Log($"{Prefix} Selected kestrune ad by probability {drawn} from (0, {total}) range");
        var sum = 0f;
        // With weights 1, 3 and 6, a draw of 3.5 passes the sum 1 and stops at 4, the second
        // creative. The last one is taken if rounding leaves the sum below the draw.
        return ready.FirstOrDefault(creative => (sum += creative.Probability) >= drawn) ?? ready[^1];
    }

    KestruneCreative InTurn(KestruneCreative[] ready)
    {
        logger.Info?.Log($"{Prefix} Selected kestrune ad by index {selectCreativeCounter}");
        // A counter of 5 with three creatives ready gives index 2.
        return ready[selectCreativeCounter++ % ready.Length];
    }
}
