namespace Engine;

/// <summary>
/// Pause, focus and quit, as the window reports them. Minimised or hidden is paused; losing the focus alone is only that.
/// </summary>
public sealed class Lifecycle
{
    /// <summary>An absence between two frames that is longer than this means that the machine slept.</summary>
    public static readonly TimeSpan LongestFrame = TimeSpan.FromSeconds(10);

    readonly RunningGame game;
    bool hadFocus;

    internal Lifecycle(RunningGame game) => this.game = game;

    /// <summary>Raised with true when the game is paused, with false when it is resumed.</summary>
    public event Action<bool>? PauseChanged;

    public event Action<bool>? FocusChanged;

    /// <summary>The last call of a game that ends in good order; a killed one gets none.</summary>
    public event Action? Quitting;

    /// <summary>Minimises the window; without one there is nothing to do.</summary>
    public Action? PutAside { get; set; }

    public bool Paused { get; private set; }

    public bool Focused { get; private set; } = true;

    public void SetFocused(bool focused)
    {
        if (Focused == focused) return;
        Focused = focused;
        game.Scenes.Callbacks.Run(focused ? LifeCall.FocusGained : LifeCall.FocusLost);
        Raise(FocusChanged, focused);
    }

    /// <summary>Reports a gain of focus even if the game had it, as a phone does after showing something outside the game.</summary>
    public void ComeToFront()
    {
        SetFocused(false);
        SetFocused(true);
    }

    /// <summary>Focus is lost before a pause and comes back after it.</summary>
    public void SetPaused(bool paused)
    {
        if (Paused == paused) return;
        if (paused)
        {
            hadFocus = Focused;
            SetFocused(false);
        }

        Paused = paused;
        game.Scenes.Callbacks.Run(paused ? LifeCall.Paused : LifeCall.Resumed);
        Raise(PauseChanged, paused);
        if (paused) game.SaveNow();
        else if (hadFocus) SetFocused(true);
    }

    /// <summary>Ends a pause. The clock is advanced first, so that listeners can see how long the pause took.</summary>
    public void ComeBack(TimeSpan absence)
    {
        game.Clock.Advance(absence, TimeSpan.Zero);
        SetPaused(false);
    }

    public void Quit()
    {
        SetPaused(true);
        Raise(() => Quitting?.Invoke());
        game.Scenes.Callbacks.Run(LifeCall.Quit);
        foreach (var root in game.Scenes.Loaded.SelectMany(scene => scene.Roots).ToArray()) root.DestroyNow();
        game.SaveNow();
    }

    // A method of its own, because the lambda would otherwise allocate in every frame, even when the focus has not changed.
    void Raise(Action<bool>? listeners, bool value) => Raise(() => listeners?.Invoke(value));

    void Raise(Action call)
    {
        try
        {
            call();
        }
        catch (Exception error)
        {
            game.Journal.Exception(error);
        }
    }
}
