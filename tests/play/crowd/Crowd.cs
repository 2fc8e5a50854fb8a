using System.Collections.Concurrent;
using System.Diagnostics;

namespace Tests.Play;

/// <summary>Random players, each with a game and a server of their own. The same number gives the same player.</summary>
static class Crowd
{
    /// <summary>In the first days a game's caches still fill up, with each room and language that it meets.</summary>
    const int DaysToCompare = 5;

    /// <summary>Plays that player's days, and gives what happened in them. A fault is thrown, with the steps that led to it.</summary>
    /// <param name="dayEnded">Called at the end of each day, with the number of rounds played in it.</param>
    public static IReadOnlySet<string> Play(int seed, int days, Action<int>? dayEnded = null)
    {
        using var player = new RandomPlayer(seed);
        try
        {
            List<Footprint> halfWay = [], atTheEnd = [];
            var compares = days >= 4 * DaysToCompare;
            while (player.Days < days)
            {
                var before = player.Rounds;
                player.PlayADay();
                if (compares && player.Days > days - DaysToCompare) atTheEnd.Add(player.Measure());
                else if (compares && (days / 2) - player.Days is >= 0 and < DaysToCompare) halfWay.Add(player.Measure());
                dayEnded?.Invoke(player.Rounds - before);
            }

            if (compares) Footprint.ExpectLevel(halfWay, atTheEnd);
            player.SettleUp();
            return player.Seen;
        }
        catch (Exception error)
        {
            throw new Fault($"Player {seed}, day {player.Days}: {error.Message}\n{player.Situation}", error is Fault ? null : error);
        }
    }

    /// <summary>Goes on after a fault, since another player may meet another one.</summary>
    public static int Soak(int players, int days, int first)
    {
        var (daysDone, rounds, faults) = (0, 0, 0);
        var seen = new ConcurrentDictionary<string, int>();
        var watch = Stopwatch.StartNew();
        var every = TimeSpan.FromSeconds(10);
        using (new Timer(_ => TellProgress(), null, every, every))
        {
            var seeds = Partitioner.Create(Enumerable.Range(first, players), EnumerablePartitionerOptions.NoBuffering);
            Parallel.ForEach(seeds, new() { MaxDegreeOfParallelism = Environment.ProcessorCount }, PlayOne);
        }

        var met = seen.OrderBy(static one => one.Key).Select(static one => $"{one.Key} {one.Value}");
        Console.WriteLine($"Players who met it: {string.Join(", ", met)}");
        Console.WriteLine($"soak_days: {daysDone} days\nsoak_rounds: {rounds} rounds\nsoak_faults: {faults} players");
        return faults == 0 ? 0 : 1;

        void PlayOne(int seed)
        {
            try
            {
                foreach (var happened in Play(seed, days, CountDay)) seen.AddOrUpdate(happened, 1, static (_, count) => count + 1);
            }
            catch (Fault fault)
            {
                Interlocked.Increment(ref faults);
                Console.Error.WriteLine($"{fault.Message}\n{fault.InnerException}");
            }
        }

        void CountDay(int itsRounds)
        {
            Interlocked.Increment(ref daysDone);
            Interlocked.Add(ref rounds, itsRounds);
        }

        void TellProgress() => Console.WriteLine($@"{watch.Elapsed:h\:mm\:ss}  {daysDone} of {players * days} days, {rounds} rounds, "
            + $"{faults} faults, {GC.GetTotalMemory(forceFullCollection: true) >> 20} MB in use");
    }
}
