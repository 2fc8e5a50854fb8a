using System.Diagnostics;
using Tests.Sdk.Ads;

namespace Tests.Bench;

/// <summary>What a load, a show or a failure of an ad costs, files included, over a long run in which nothing may go wrong.</summary>
public sealed class AdsBenchmark : IBenchmark
{
    const int Steps = 10_000;

    public IEnumerable<Figure> Measure()
    {
        var watch = Stopwatch.StartNew();
        AdsTurmoil.Play(Steps);
        yield return new("ads_step", watch.Elapsed.TotalMilliseconds / Steps, "ms");
    }
}
