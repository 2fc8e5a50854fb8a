namespace Engine;

/// <summary>The game's log. Tests listen to it and read the lines.</summary>
public sealed class Journal
{
    readonly Lock one = new();
    readonly List<JournalLine> unheard = [];
    Action<JournalLine>? written;

    /// <summary>Raised for every line, on the thread that wrote it. The first listener also gets the lines written before.</summary>
    public event Action<JournalLine> Written
    {
        add
        {
            lock (one)
            {
                written += value;
                foreach (var line in unheard) Tell(line);
                unheard.Clear();
            }
        }

        remove
        {
            lock (one) written -= value;
        }
    }

    public void Info(string text) => Write(new(JournalKind.Info, text));

    public void Warning(string text) => Write(new(JournalKind.Warning, text));

    public void Error(string text) => Write(new(JournalKind.Error, text));

    /// <summary>Logs an exception that nobody caught. The game goes on.</summary>
    public void Exception(Exception error) => Write(new(JournalKind.Exception, error.Message, error));

    /// <summary>Nobody hears of what comes after this.</summary>
    internal void Close()
    {
        lock (one) written = null;
    }

    void Write(JournalLine line)
    {
        lock (one)
        {
            if (written == null) unheard.Add(line);
            else Tell(line);
        }
    }

    void Tell(JournalLine line)
    {
        try
        {
            written?.Invoke(line);
        }
        catch (Exception error)
        {
            // A failing listener must not end the game.
            Console.Error.WriteLine(error);
        }
    }
}
