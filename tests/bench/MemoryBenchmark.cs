/*
 * Starts the program with a scripted tour of its screens and reads its working set about four
 * times a second until it ends. The figure is the highest of the last eight readings, roughly the
 * final two seconds, shifted right by 20 bits to turn bytes into megabytes.
 */
namespace Tests.Bench;

/// <summary>How much memory the program holds after a player has been everywhere.</summary>
public sealed class MemoryBenchmark : IBenchmark
{
    const int LooksPerSecond = 4;

    static readonly string[] Tour =
    [
        "resize 1280x720",
        "tap Settings", "tap Languages", "tap Back", "tap ResetGame", "wait 1", "key Escape", "tap HelpCenter", "wait 1", "key Escape",
        "tap Close",
        "tap Quests", "wait 1", "tap Close",
        "tap AddCoins", "wait 1", "tap Watch", "tap AdContinue", "wait 3", "try Close", "wait 1", "try Close",
        .. new[] { "Library", "Terrace", "MusicRoom", "Observatory" }.SelectMany(Visit),
        "tap DailyChallenge", "tap GotIt", "tap PreviousMonth", "wait 1", "tap NextMonth", "wait 1", "tap Play", "wait 6",
    ];

    public IEnumerable<Figure> Measure()
    {
        using var program = new StartedProgram(Tour, level: 99);
        var held = new List<long>();
        while (!program.Ends(within: TimeSpan.FromSeconds(1) / LooksPerSecond))
        {
            // Process keeps the values it has read, so without Refresh each reading would repeat
            // the first.
            program.Process.Refresh();
            // The program may end between the wait and this reading, and an ended process has no
            // working set to read.
            if (!program.Process.HasExited) held.Add(program.Process.WorkingSet64);
        }

        // In its very last moment the program is already giving memory back.
        yield return new("memory_after_every_screen", held.TakeLast(2 * LooksPerSecond).Max() >> 20, "MB");
    }

    static string[] Visit(string room) => ["tap Lobby", "tap Next", "wait 1", $"tap Table_{room}"];
}
