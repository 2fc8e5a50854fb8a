namespace Engine;

/// <summary>Saves that failed. A disk that is full now may have room later, so they are tried again, also at pause and quit.</summary>
public sealed class UnsavedChanges
{
    static readonly TimeSpan Rest = TimeSpan.FromSeconds(10);

    readonly RunningGame game;
    readonly Dictionary<string, Action> waiting = [];
    TimeSpan nextTry;

    internal UnsavedChanges(RunningGame game) => this.game = game;

    /// <summary>Writes now, or else as soon as it can be done. A later change of the same name takes this one's place.</summary>
    public void Save(string name, Action write)
    {
        try
        {
            write();
            waiting.Remove(name);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            if (waiting.Count == 0) game.Journal.Error($"Progress cannot be kept until there is room for it: {error.Message}");
            waiting[name] = write;
            nextTry = game.Clock.SinceStart + Rest;
        }
    }

    /// <summary>False when something is still not written.</summary>
    internal bool TryAgain()
    {
        foreach (var (name, write) in waiting.ToArray()) Save(name, write);
        return waiting.Count == 0;
    }

    internal void TryAgainWhenDue()
    {
        if (waiting.Count > 0 && game.Clock.SinceStart >= nextTry) TryAgain();
    }
}
