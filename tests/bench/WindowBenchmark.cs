namespace Tests.Bench;

/// <summary>How smoothly the table is drawn, and how soon it is there.</summary>
public sealed class WindowBenchmark : IBenchmark
{
    /// <summary>The path of the program: the build that GAME_TO_PLAY names, or else the one beside the tests.</summary>
    public static string GameToPlay =>
        Environment.GetEnvironmentVariable("GAME_TO_PLAY") ?? Path.Combine(AppContext.BaseDirectory, "blackjack");

    public IEnumerable<Figure> Measure()
    {
        yield return new("start_to_first_frame", SecondsFromStartTo("quit"), "s");
        yield return new("start_to_playable", SecondsFromStartTo("tap Chip_25"), "s");

        using var game = new GameInWindow();
        game.Play("tap Chip_25", "wait 2");
        yield return new("frame_rate_table", game.FramesPerSecond("wait 2"), "frames/s");
        yield return new("frame_rate_dealing", game.FramesPerSecond("tap Deal", "wait 3"), "frames/s");
    }

    /// <summary>The median time of three first starts, each from the launch until the program has played this step and ended.</summary>
    static double SecondsFromStartTo(string step) => Enumerable.Range(0, 3).Select(_ =>
    {
        using var program = new StartedProgram([step]);
        program.Ends(within: Timeout.InfiniteTimeSpan);
        return program.Age.TotalSeconds;
    }).Order().ElementAt(1);
}
