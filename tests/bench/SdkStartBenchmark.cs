using System.Diagnostics;
using KestRune;
using Tests.Sdk.Server;

namespace Tests.Bench;

/// <summary>The game's own time from the start of the SDK until its server has answered, in a process that has never done it before.</summary>
public sealed class SdkStartBenchmark : IBenchmark
{
    public IEnumerable<Figure> Measure()
    {
        using var game = new OnlineGame();
        var watch = Stopwatch.StartNew();
        SDK.Init();
        game.ResultOf(SDK.GameServer.InitCallTask);
        yield return new("sdk_start", watch.Elapsed.TotalMilliseconds, "ms");
    }
}
