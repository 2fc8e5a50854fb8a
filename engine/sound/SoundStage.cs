namespace Engine;

/// <summary>Plays all sounds of the game through one device. Nothing sounds while the game is paused.</summary>
public sealed class SoundStage : IDisposable
{
    readonly RunningGame game;
    readonly ISoundDevice device;
    readonly List<Playback> playbacks = [];

    internal SoundStage(RunningGame game, ISoundDevice device)
    {
        this.game = game;
        this.device = device;
        Library = new SoundLibrary(Path.Combine(game.Setup.ResourceFolder, "sounds"), game.Journal);
        device.Changed += OnDeviceChanged;
        game.Lifecycle.PauseChanged += OnPauseChanged;
        game.Lifecycle.FocusChanged += OnFocusChanged;
    }

    /// <summary>Raised when the sound has moved to another output.</summary>
    public event Action? DeviceChanged;

    internal SoundLibrary Library { get; }

    /// <summary>Stops all sounds and lets them go on, on the speakers that there are now.</summary>
    public void RestartOutput()
    {
        if (game.Lifecycle.Paused) return;
        PauseAll(true);
        device.LookAgain();
        PauseAll(false);
    }

    public void Dispose() => device.Dispose();

    internal void Add(Playback playback) => playbacks.Add(playback);

    internal void Run()
    {
        for (var i = 0; i < playbacks.Count; i++) playbacks[i].Run(device, game.Clock.RealFrameSeconds);
        playbacks.RemoveAll(static playback => playback.Ended);
        device.Run();
    }

    void OnPauseChanged(bool paused)
    {
        if (paused) device.FadeOut();
        PauseAll(paused);
    }

    void PauseAll(bool paused)
    {
        foreach (var playback in playbacks) playback.GamePaused(paused);
    }

    void OnFocusChanged(bool focused)
    {
        if (focused) device.LookAgain();
    }

    void OnDeviceChanged()
    {
        foreach (var playback in playbacks) playback.DeviceChanged();
        DeviceChanged?.Invoke();
    }
}
