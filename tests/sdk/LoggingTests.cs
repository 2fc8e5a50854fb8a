/*
 * Checks which log lines reach the journal and how loggers are told apart. Lines are filtered by
 * the level in the factory's settings unless the device sets its own. Loggers come from the
 * factory by tags and an optional type, which also form the prefix of their lines.
 */
using Engine;
using Kestrune.Logging;
using Platform;
using Xunit;

namespace Tests.Sdk;

public sealed class LoggingTests
{
    /// <summary>
    /// Without a setting only errors are written, and -1 silences those too. A level from the
    /// device wins both ways: 3 opens everything despite Error, and 0 leaves only errors despite
    /// Verbose.
    /// </summary>
    [Theory]
    [InlineData(null, null, "error")]
    [InlineData(LogLevel.Info, null, "error warning info")]
    [InlineData(LogLevel.Verbose, null, "error warning info verbose")]
    [InlineData((LogLevel)(-1), null, "")]
    [InlineData(LogLevel.Error, 3, "error warning info verbose")]
    [InlineData(LogLevel.Verbose, 0, "error")]
    public void Lines_above_the_level_are_left_out_and_the_device_has_the_last_word(LogLevel? configured, int? device, string written)
    {
        using var game = HeadlessGame.Start();
        if (device is { } level) SystemLog.LevelOverride.Value = level;
        if (configured is { } chosen) LoggerFactory.Default.Settings.LogLevel = chosen;
        Log.Error("error");
        Log.Warning("warning");
        Log.Info("info");
        Log.Verbose("verbose");
        Assert.Equal(written, string.Join(' ', game.Lines.Select(line => line.Text)));
        // Both ways of asking whether a level is on have to agree with what was really written.
        Assert.Equal(written.Contains("info"), Log.Logger.Info.IsEnabled());
        Assert.Equal(written.Contains("info"), KestRune.LoggerExtensions.Enabled(KestRune.Logs.Info));
    }

    [Fact]
    public void A_logger_is_known_by_its_tags_and_type()
    {
        using var game = HeadlessGame.Start();
        var factory = LoggerFactory.Default;
        // Null and blank tags are dropped, so these three leave the default logger.
        Assert.Same(factory.GetDefaultLogger(), factory.GetLogger("", " ", null));
        Assert.Same(factory.GetLogger("A", "B"), factory.GetLogger("A", "", "B"));
        // Tags are kept apart in the lookup; were they simply run together, these two would be the
        // same logger.
        Assert.NotSame(factory.GetLogger("AB"), factory.GetLogger("A", "B"));

        factory.GetLogger("RORIDU", "Ads").Error!.Log("one");
        factory.GetLogger<Here.Thing>("RORIDU").Error!.Log("two");
        factory.GetLogger<There.Thing>("RORIDU").Error!.Log("three");
        Assert.Equal(["[RORIDU][Ads] one", "[RORIDU]<Thing> two", "[RORIDU]<Thing> three"], game.Lines.Select(line => line.Text));
    }

    /// <summary>
    /// Two types with the same short name. The prefix shows only that name, so their lines look
    /// alike.
    /// </summary>
    static class Here
    {
        public sealed class Thing;
    }

    static class There
    {
        public sealed class Thing;
    }
}
