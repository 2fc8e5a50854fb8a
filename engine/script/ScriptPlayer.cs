namespace Engine;

/// <summary>Plays a script, frame by frame, in whatever runs the game: a window, or a test that steps the clock.</summary>
public sealed class ScriptPlayer
{
    readonly RunningGame game;
    readonly ScriptHand hand;
    readonly Queue<ScriptStep> coming;
    IEnumerator<object?>? running;
    ScriptStep? current;

    public ScriptPlayer(RunningGame game, Script script, IScriptWindow window)
    {
        this.game = game;
        hand = new(game, window);
        coming = new(script.Steps);
    }

    /// <summary>The last step is done, or one has failed.</summary>
    public bool Ended { get; private set; }

    /// <summary>Which step failed, and why; null while all goes well.</summary>
    public string? Failure { get; private set; }

    /// <summary>Call it between two frames.</summary>
    public void Step()
    {
        if (Ended) return;
        using var _ = game.Enter();
        try
        {
            while (running?.MoveNext() != true)
            {
                if (!coming.TryDequeue(out current))
                {
                    Ended = true;
                    return;
                }

                if (game.WantsToQuit) throw new ScriptException("the game has ended before it");
                running = current.Play(hand).GetEnumerator();
            }
        }
        catch (Exception error) when (error is ScriptException or IOException or UnauthorizedAccessException)
        {
            Failure = $"Line {current!.Line}, \"{current.Text}\", failed: {error.Message.TrimEnd('.')}.";
            Ended = true;
        }
    }
}
