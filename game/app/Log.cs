using Engine;

namespace Blackjack;

/// <summary>Where the game's own lines go.</summary>
static class Log
{
    static readonly PerGame<LineLogger> logger = new(() => new LineLogger());

    public static LineLogger Logger => logger.Value;

    public static void Error(string message) => Logger.Error.Log(message);

    public static void Info(string message) => Logger.Info?.Log(message);

    public sealed class LineLogger
    {
        public LineWriter Error { get; } = new(RunningGame.Current.Journal.Error);

        /// <summary>None while nobody wants to read these lines, so that the text is not even put together.</summary>
        public LineWriter? Info { get; set; }
    }

    public sealed class LineWriter(Action<string> write)
    {
        public void Log(string message) => write(message);
    }
}
