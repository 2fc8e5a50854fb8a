/*
 * Starts the built game as a separate process and judges it by its exit code, its output and the
 * files it leaves. Most tests write a script with Command and pass the resulting command line to
 * WindowedRun, with a display or with none. The link test instead keeps a headless game running
 * here and lets a second process hand it an address. Each test has a temporary folder for script
 * and data, which Dispose deletes.
 */
using System.Diagnostics;
using Engine;
using Xunit;

namespace Tests.Window;

/// <summary>The real program in a real window.</summary>
public sealed class ProgramTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("window-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void A_round_is_played_in_a_window_that_changes_its_shape_and_is_put_aside()
    {
        var picture = Path.Combine(folder, "table.png");
        // No cards are fixed here, so a blackjack can end the round before Stand is offered; that
        // step is therefore a "try" and not a "tap".
        var (code, said) = Run($"""
            tap Chip_25
            tap Deal
            resize 540x960
            wait 1
            pause 1
            resize 1000x640
            try Stand
            wait 2
            picture {picture}
            quit
            """);

        Assert.Equal((0, ""), (code, said));
        Assert.True(File.Exists(Path.Combine(folder, "server.json")), "The game did not reach its own server.");
        var seen = new SavedPicture(picture);
        // The size must be that of the last resize, not of the tall window before it.
        Assert.Equal((1000, 640), (seen.Width, seen.Height));
        // A blank or half-drawn table would have few colours; a real one has at least a thousand.
        Assert.InRange(seen.Pixels.Distinct().Count(), 1000, int.MaxValue);
    }

    [Fact]
    public void Pasting_from_a_clipboard_that_nobody_has_filled_is_no_error() =>
        Assert.Equal((0, ""), Run("tap Settings\ntap HelpCenter\ntap WriteToSupport\ntap Message\nkey Command+V\nquit"));

    [Fact]
    public void A_step_that_fails_ends_the_program_with_an_error() =>
        Assert.Equal((1, "Line 1, \"expect Deal Stand\", failed: there is no \"Deal\"."), Run("expect Deal Stand"));

    [Fact]
    public void Without_a_display_it_says_what_to_do_and_leaves_nothing_behind()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "Elsewhere there is always a display.");
        var temporary = Directory.CreateDirectory(Path.Combine(folder, "temporary")).FullName;
        // WithoutDisplay takes no variables, so env sets TMPDIR for the game. The folder is this
        // run's own, and whatever is found in it afterwards was left by the game.
        var (code, said) = WindowedRun.WithoutDisplay(["/usr/bin/env", $"TMPDIR={temporary}", .. Command("quit")]);
        Assert.Equal(1, code);
        Assert.StartsWith("No window can be opened", said, StringComparison.Ordinal);
        Assert.Empty(Directory.GetFileSystemEntries(temporary));
    }

    /// <summary>
    /// There is no display here, and still the complaint is about the argument: arguments are
    /// checked before a window is opened.
    /// </summary>
    [Fact]
    public void An_argument_that_means_nothing_is_refused() =>
        Assert.Equal(
            (1, "\"--dta\" means nothing to the game: --help shows what does."),
            WindowedRun.WithoutDisplay([.. Command("quit"), "--dta", "elsewhere"]));

    [Fact]
    public void A_link_reaches_the_game_that_is_running()
    {
        // The data folder is the "data" inside the folder that the second process gets with
        // --data, so that both mean the same game.
        using var running = HeadlessGame.Start(setup => setup with { DataFolder = Path.Combine(folder, "data") });
        using var inbox = new AddressInbox(running.Game);
        string? arrived = null;
        running.Game.Device.AddressArrived += address => arrived = address;

        using var second = Process.Start(WindowedRun.Game, ["blackjack://open?x=1", "--data", folder]);
        // The exit code is read only if the process has ended, as asking a running one for it
        // throws.
        Assert.True(second.WaitForExit(WindowedRun.Longest) && second.ExitCode == 0);
        // The running game needs frames while the address is on its way. If none arrives in time,
        // the loop ends and the comparison with null fails.
        for (var watch = Stopwatch.StartNew(); arrived == null && watch.Elapsed < WindowedRun.Longest; Thread.Sleep(20)) running.Frame();
        Assert.Equal("blackjack://open?x=1", arrived);
    }

    (int Code, string Said) Run(string steps) => WindowedRun.Of(Command(steps));

    /// <summary>
    /// Writes the steps to the test's one script file, replacing earlier ones, and returns the
    /// program followed by its arguments.
    /// </summary>
    string[] Command(string steps)
    {
        var script = Path.Combine(folder, "script");
        File.WriteAllText(script, steps);
        return [WindowedRun.Game, "--data", folder, "--script", script];
    }
}
