namespace Engine;

/// <summary>Where the game writes what happened. Tests put their own listener behind it and read the lines.</summary>
public sealed class Journal
{
    readonly Lock one = new();
    readonly List<JournalLine> unheard = [];
    Action<JournalLine>? written;

    /// <summary>Told of every line, on whichever thread it was written. The first listener also gets what was written before.</summary>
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

    /// <summary>An error that nobody caught: the game goes on, but somebody should know.</summary>
    public void Exception(Exception error) => Write(new(JournalKind.Exception, error.Message, error));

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
            // A listener that fails must not end the game, least of all while it is told of a failure.
            Console.Error.WriteLine(error);
        }
    }
}
