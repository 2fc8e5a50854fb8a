using Backend;
using Xunit;
using static Tests.Sdk.Analytics.ReportingGame;

namespace Tests.Sdk.Analytics;

/// <summary>
/// Numbered events through both pipelines, while the game is killed, the disk fills up, files are spoilt and the server fails.
/// Only what lay in a file when it was spoilt may be missing, and what found no room before the game was killed.
/// </summary>
sealed class EventSoak : IDisposable
{
    static readonly string[] Files = [CoreFile, ModuleFile];
    static readonly Trouble[] Troubles = [Trouble.Status(500), Trouble.NoConnection, Trouble.LostAnswer, Trouble.Silence];

    readonly Random chance = new(11);
    readonly ReportingGame game = new();
    readonly Dictionary<string, Queue<int>> onTheWay = Files.ToDictionary(file => file, _ => new Queue<int>());
    readonly Dictionary<int, int> numbersById = [];
    readonly HashSet<int> mayBeLost = [];
    readonly HashSet<int> withoutRoom = [];
    int logged;

    /// <returns>How many arrived.</returns>
    public static int Run(int events)
    {
        using var soak = new EventSoak();
        return soak.Play(events);
    }

    public void Dispose() => game.Dispose();

    int Play(int events)
    {
        game.Settle();
        game.ServerTrouble = () => chance.Next(6) == 0 ? Troubles[chance.Next(Troubles.Length)] : null;
        for (var run = 1; logged < events; run++)
        {
            game.Headless.FrameTime = TimeSpan.FromSeconds(1);
            var diskFills = run % 3 == 0;
            var staysFull = diskFills && chance.Next(2) == 0;
            for (var burst = 0; burst < 3; burst++)
            {
                game.Run(chance.Next(30));
                if (diskFills && burst == 1) game.DiskTrouble = FailNowAndThen;
                LogSome(Math.Min(chance.Next(events < 10_000 ? 150 : 600), events - logged));
            }

            if (staysFull) mayBeLost.UnionWith(withoutRoom);
            game.DiskTrouble = null;
            withoutRoom.Clear();
            if (diskFills && !staysFull) game.GoAway(seconds: 1);
            TakeArrived();
            game.KillAndRestart(run % 4 == 0 ? Spoil : null, afterSeconds: chance.Next(600));

            // Otherwise the queues only grow, and a spoilt file excuses most of the events.
            if (run % 4 == 3) Drain();
        }

        Drain();
        return numbersById.Count;
    }

    void LogSome(int count)
    {
        for (; count > 0; count--)
        {
            var file = Files[chance.Next(Files.Length)];
            onTheWay[file].Enqueue(++logged);
            if (game.DiskTrouble != null) withoutRoom.Add(logged);
            Log(file, file, new() { ["number"] = logged, ["filling"] = new string('x', chance.Next(chance.Next(1_500) + 1)) });
        }
    }

    void Spoil(ReportingGame _)
    {
        var file = Files[chance.Next(Files.Length)];
        mayBeLost.UnionWith(onTheWay[file]);
        ((Damage)chance.Next(Enum.GetValues<Damage>().Length)).DoTo(game.PathOf(file));
    }

    // Any step of a change may be the one that fails.
    void FailNowAndThen(string path)
    {
        if (Files.Contains(Path.GetFileName(path)) && chance.Next(2) == 0) throw new IOException("No room");
    }

    void Drain()
    {
        for (var waited = 0; onTheWay.Values.Any(numbers => !numbers.All(mayBeLost.Contains)); waited++)
        {
            Assert.True(waited < 500, "Events are stuck");
            game.Run(seconds: 10);
            TakeArrived();
        }
    }

    void TakeArrived()
    {
        foreach (var one in game.Arrived)
        {
            if (!onTheWay.TryGetValue((string)one["name"]!, out var numbers)) continue;
            var (id, number) = ((int)one["id"]!, (int)one["payload"]!["number"]!);

            // A batch comes twice when the game was killed before it heard the answer.
            if (!numbersById.TryAdd(id, number))
            {
                Assert.Equal(numbersById[id], number);
                continue;
            }

            for (var next = numbers.Dequeue(); next != number; next = numbers.Dequeue()) Assert.Contains(next, mayBeLost);
        }

        game.Arrived.Clear();
        game.Batches.Clear();
    }
}
