using Engine;

namespace Platform;

/// <summary>Keeps the latest lines of the journal, so that a tester can read them inside the game.</summary>
public sealed class LogConsole : Component
{
    // Lines come from any thread.
    readonly Lock one = new();
    RecentCalls<JournalLine> lines = [];

    /// <summary>The oldest first.</summary>
    internal JournalLine[] Lines
    {
        get
        {
            lock (one) return [.. lines];
        }
    }

    /// <summary>The console below this object. The first call makes it, and it listens from then on.</summary>
    public static LogConsole On(SceneObject owner) =>
        owner.GetBelow<LogConsole>() is [var console, ..] ? console : owner.Add(new SceneObject("LogConsole")).Add(new LogConsole());

    public void Open() => LogConsoleWindow.Open(this);

    internal void Clear()
    {
        lock (one) lines = [];
    }

    protected override void OnCreated() => Game.Journal.Written += Keep;

    protected override void OnDestroyed() => Game.Journal.Written -= Keep;

    void Keep(JournalLine line)
    {
        lock (one) lines.Add(line);
    }
}
