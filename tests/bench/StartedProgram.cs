/*
 * Launches the real program on a script and lets benchmarks watch it from outside. The constructor
 * writes the script and, for a higher level, a saved player before it starts the clock and the
 * process. Callers then use Ends to wait and Process or Age to measure, and Dispose removes the
 * folder.
 */
using System.Diagnostics;
using Blackjack;
using Engine;

namespace Tests.Bench;

/// <summary>The program as players start it, playing a script in a folder of its own.</summary>
sealed class StartedProgram : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("started-").FullName;
    readonly Stopwatch watch;

    public StartedProgram(string[] steps, int level = 1)
    {
        var script = Path.Combine(folder, "script");
        string[] arguments = [GameFolders.Argument, folder, "--script", script];
        File.WriteAllLines(script, steps);
        if (level > 1) SavePlayer(GameFolders.Find("Blackjack", arguments), level);
        watch = Stopwatch.StartNew();
        Process = Process.Start(WindowBenchmark.GameToPlay, arguments);
    }

    public Process Process { get; }

    public TimeSpan Age => watch.Elapsed;

    /// <summary>Waits for the program to end. False when it still runs after that time.</summary>
    public bool Ends(TimeSpan within)
    {
        if (!Process.WaitForExit(within)) return false;
        if (Process.ExitCode != 0) throw new InvalidOperationException("The game did not play its script.");
        return true;
    }

    public void Dispose()
    {
        Process.Kill();
        // Kill doesn't wait for the end, and the folder can't be relied on to be deletable while
        // the program still runs.
        Process.WaitForExit();
        Process.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    static void SavePlayer(GameFolders folders, int level)
    {
        // Uses the data folder that the program will find from the same arguments, and closes this
        // game before the launch.
        using var game = HeadlessGame.Start(setup => setup with { DataFolder = folders.Data });
        new SavedRecords().Save(PlayerProfile.ProfileKey, new PlayerData { Level = level });
    }
}
