namespace Engine;

/// <summary>Saves that failed. A disk that is full now may have room later, so they are tried again, also at pause and quit.</summary>
public sealed class UnsavedChanges
{
    static readonly TimeSpan Rest = TimeSpan.FromSeconds(10);

    readonly RunningGame game;
    readonly Dictionary<string, (Action Write, bool IsProgress, string? After)> waiting = [];
    TimeSpan nextTry;

    internal UnsavedChanges(RunningGame game) => this.game = game;

    bool ProgressWaits => waiting.Values.Any(static change => change.IsProgress);

    /// <summary>Writes now, or else as soon as it can be done. A later change of the same name takes this one's place.</summary>
    /// <param name="isProgress">False for data that the player would not miss; purchases do not wait for it to be written.</param>
    /// <param name="after">The name of another change: while that one waits, so does this.</param>
    public void Save(string name, Action write, bool isProgress = true, string? after = null)
    {
        if (after != null && Waits(after))
        {
            waiting[name] = (write, isProgress, after);
            return;
        }

        try
        {
            write();
            waiting.Remove(name);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            if (isProgress && !ProgressWaits) game.Journal.Error($"Progress cannot be kept just now: {error.Message}");
            else if (waiting.Count == 0) game.Journal.Warning($"A record cannot be kept just now: {error.Message}");
            if (waiting.Count == 0) nextTry = game.Clock.SinceStart + Rest;
            waiting[name] = (write, isProgress, after);
        }
    }

    public bool Waits(string name) => waiting.ContainsKey(name);

    /// <summary>False when some progress is still not written.</summary>
    internal bool TryAgain()
    {
        nextTry = game.Clock.SinceStart + Rest;
        var inTurn = waiting.OrderBy(static change => change.Value.After != null).ToArray();
        foreach (var (name, (write, isProgress, after)) in inTurn) Save(name, write, isProgress, after);
        return !ProgressWaits;
    }

    internal void TryAgainWhenDue()
    {
        if (waiting.Count > 0 && game.Clock.SinceStart >= nextTry) TryAgain();
    }
}
