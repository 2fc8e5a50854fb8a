using System.Diagnostics;
using System.Runtime.InteropServices;
using Engine;

namespace Tests.Files;

/// <summary>A game in a process of its own that saves round after round, to be killed in the middle of it.</summary>
static class EndlessGame
{
    public const string Command = "save-until-killed";

    // So much that nearly all of its time goes into writing.
    const int Length = 2_000_000;

    public static Process Start(string folder) => Process.Start(
        new ProcessStartInfo(Environment.GetEnvironmentVariable("DOTNET_HOST_PATH") ?? "dotnet")
        {
            ArgumentList = { "exec", typeof(EndlessGame).Assembly.Location, Command, folder },
            RedirectStandardOutput = true,
        })!;

    public static int SaveUntilKilled(string folder)
    {
        using var game = Open(folder);
        using var _ = game.Enter();
        var progress = new int[Length];
        for (var round = game.Settings.GetInt("Round") + 1; ; round++)
        {
            Console.WriteLine(round);
            Array.Fill(progress, round);
            SafeFile.WriteBytes(ProgressFile(game), MemoryMarshal.AsBytes<int>(progress));
            game.Settings.SetInt("Round", round);
            game.Settings.Save();
        }
    }

    /// <summary>The rounds that the next start finds in the progress and in the settings; -1 for what is not whole.</summary>
    public static (int Progress, int Settings) FoundIn(string folder)
    {
        using var game = Open(folder);
        using var _ = game.Enter();
        var progress = MemoryMarshal.Cast<byte, int>(SafeFile.ReadBytes(ProgressFile(game)));
        var whole = progress.Length == Length && progress.IndexOfAnyExcept(progress[0]) < 0;
        return (whole ? progress[0] : -1, game.Settings.GetInt("Round", -1));
    }

    static RunningGame Open(string folder) => new(new GameSetup
    {
        ResourceFolder = folder,
        DataFolder = Path.Combine(folder, "data"),
        SettingsFile = Path.Combine(folder, "settings.json"),
        Stepped = true,
    });

    static string ProgressFile(RunningGame game) => Path.Combine(game.Files.DataFolder, "progress");
}
