using System.Diagnostics;
using Engine;
using SkiaSharp;
using Xunit;

namespace Tests.Window;

/// <summary>The real program in a real window.</summary>
public sealed class ProgramTests : IDisposable
{
    static readonly TimeSpan LongestRun = TimeSpan.FromMinutes(2);

    readonly string folder = Directory.CreateTempSubdirectory("window-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void A_round_is_played_in_a_window_that_changes_its_shape_and_is_put_aside()
    {
        var picture = Path.Combine(folder, "table.png");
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
        using var seen = SKBitmap.Decode(picture);
        Assert.Equal((1000, 640), (seen.Width, seen.Height));
        Assert.InRange(seen.Pixels.Distinct().Count(), 1000, int.MaxValue);
    }

    [Fact]
    public void A_step_that_fails_ends_the_program_with_an_error() =>
        Assert.Equal((1, "Line 1, \"expect Deal Stand\", failed: there is no \"Deal\"."), Run("expect Deal Stand"));

    [Fact]
    public void Without_a_display_it_says_what_to_do()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "Elsewhere there is always a display.");
        var (code, said) = Run("quit", display: "");
        Assert.Equal(1, code);
        Assert.StartsWith("No window can be opened", said, StringComparison.Ordinal);
    }

    [Fact]
    public void An_argument_that_means_nothing_is_refused() =>
        Assert.Equal((1, "\"--dta\" means nothing to the game: --help shows what does."), Run("quit", arguments: ["--dta", "elsewhere"]));

    [Fact]
    public void A_link_reaches_the_game_that_is_running()
    {
        using var running = HeadlessGame.Start(setup => setup with { DataFolder = Path.Combine(folder, "data") });
        using var inbox = new AddressInbox(running.Game);
        string? arrived = null;
        running.Game.Device.AddressArrived += address => arrived = address;

        using var second = Process.Start(Path.Combine(AppContext.BaseDirectory, "blackjack"), ["blackjack://open?x=1", "--data", folder]);
        Assert.True(second.WaitForExit(LongestRun) && second.ExitCode == 0);
        for (var watch = Stopwatch.StartNew(); arrived == null && watch.Elapsed < LongestRun; Thread.Sleep(20)) running.Frame();
        Assert.Equal("blackjack://open?x=1", arrived);
    }

    /// <summary>Gives how the program ended and what it wrote, whether there are speakers or not.</summary>
    (int Code, string Said) Run(string steps, string? display = null, params string[] arguments)
    {
        var script = Path.Combine(folder, "script");
        File.WriteAllText(script, steps);
        var start = new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "blackjack"), ["--data", folder, "--script", script, .. arguments])
        {
            RedirectStandardError = true,
        };

        // The game's own server is never behind a proxy.
        start.Environment["http_proxy"] = "http://proxy.invalid:1";
        start.Environment.Remove("no_proxy");
        start.Environment.Remove("NO_PROXY");
        if (display != null) start.Environment["DISPLAY"] = display;
        using var program = Process.Start(start)!;
        var said = program.StandardError.ReadToEndAsync();
        if (!program.WaitForExit(LongestRun)) program.Kill();
        var lines = said.Result.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        return (program.ExitCode, string.Join('\n', lines.Where(line => !line.StartsWith("No sound:", StringComparison.Ordinal))));
    }
}
