using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>The window in which a game runs. It passes on the player's input and runs the frames.</summary>
public sealed class WindowHost : IDisposable
{
    static readonly TimeSpan FrameTime = TimeSpan.FromSeconds(1) / 60;

    /// <summary>How often a minimised or hidden game checks whether it has been brought back.</summary>
    static readonly TimeSpan PausedTime = TimeSpan.FromSeconds(0.05);

    /// <summary>
    /// How often input is polled between frames. A click may be shorter than a frame, and Raylib sees only what lasts until a poll.
    /// </summary>
    static readonly TimeSpan LookTime = TimeSpan.FromSeconds(0.004);

    readonly WindowInput input;
    readonly HostTime time = new();
    readonly bool startedHidden;
    TimeSpan? showAgain;
    bool closed;

    /// <summary>Opens the window. A hidden one draws all the same, which is enough for saving pictures.</summary>
    /// <param name="fitted">Adapts the size to the screen: smaller on a small one, larger on a dense one.</param>
    public WindowHost(string title, Vector2 size, bool hidden = false, bool fitted = false)
    {
        startedHidden = hidden;
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        var flags = ConfigFlags.ResizableWindow | ConfigFlags.AlwaysRunWindow | ConfigFlags.HiddenWindow;

        // Only on macOS: elsewhere a window is measured in real pixels already, and Raylib would scale them once more.
        if (OperatingSystem.IsMacOS()) flags |= ConfigFlags.HighDpiWindow;
        Raylib.SetConfigFlags(flags);
        WindowFailure.Watch();
        Raylib.InitWindow((int)size.X, (int)size.Y, title);
        WindowFailure.StopWatching();

        // Before the window is shown: Escape belongs to the game from the first moment on.
        Raylib.SetExitKey(KeyboardKey.Null);
        if (fitted) WindowPlace.Fit(size);

        // Only now, or it would be seen empty, and moving to its place.
        if (!hidden) Raylib.ClearWindowState(ConfigFlags.HiddenWindow);
        Raylib.PollInputEvents();

        // Raylib forgets at the next poll that the player has closed it.
        closed = Raylib.WindowShouldClose();
        input = new WindowInput();
        Graphics = new RaylibGraphics();
    }

    public RaylibGraphics Graphics { get; }

    /// <summary>Draws as many pictures as it can, to measure how long they take.</summary>
    public bool FullSpeed
    {
        get => !Graphics.Rests;
        set => Graphics.Rests = !value;
    }

    /// <summary>Called before each frame, and also while the game is paused. True brings the window to the front.</summary>
    public Func<bool>? IsWanted { get; set; }

    /// <summary>A script plays here. It has no need of the focus, which belongs to whoever works beside it.</summary>
    internal bool IsScripted { get; set; }

    /// <summary>The size of the picture, in pixels.</summary>
    public Vector2 Size => new(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());

    bool IsAway => Raylib.IsWindowMinimized() || (Raylib.IsWindowHidden() && !startedHidden) || showAgain != null;

    /// <summary>Plays until the window is closed or the game wants to end. Disposing of the game afterwards ends it in good order.</summary>
    /// <param name="game">The game to play.</param>
    /// <param name="afterFrame">Called after each frame, for instance to play a script.</param>
    public void Run(RunningGame game, Action? afterFrame = null)
    {
        using var _ = game.Enter();
        game.Device.Clipboard = new WindowClipboard();
        game.Lifecycle.PutAside = Raylib.MinimizeWindow;
        game.Screen.RefreshRate = Raylib.GetMonitorRefreshRate(Raylib.GetCurrentMonitor());
        var loop = new GameLoop(game);
        time.Start();
        while (!game.WantsToQuit)
        {
            Look(game);
            if (closed) return;
            ShowWhenDue();
            if (IsWanted?.Invoke() == true) ComeToFront();
            if (IsAway)
            {
                game.Lifecycle.SetPaused(true);
                HostTime.Wait(PausedTime);
                continue;
            }

            if (game.Lifecycle.Paused) game.Lifecycle.ComeBack(game.Stepped ? TimeSpan.Zero : time.Next(game));
            TakeIn(game);
            loop.Frame(game.Stepped ? FrameTime : time.Next(game));
            afterFrame?.Invoke();
            if (FullSpeed) continue;
            time.PlanFrame(game.Screen.TargetFrameRate is > 0 and var rate ? TimeSpan.FromSeconds(1) / rate : FrameTime);
            while (time.WaitForFrame(LookTime)) Look(game);
        }
    }

    public unsafe void ShowIcon(Texture icon)
    {
        using var pixels = icon.TakePixels();
        var format = PixelFormat.UncompressedR8G8B8A8;
        Raylib.SetWindowIcon(new() { Data = (void*)pixels.Address, Width = pixels.Width, Height = pixels.Height, Mipmaps = 1, Format = format });
    }

    /// <summary>Asks for another size; the window has it a frame or two later.</summary>
    public void Resize(int width, int height) => Raylib.SetWindowSize(width, height);

    /// <summary>Hides the window for a while, which pauses the game as minimising does.</summary>
    public void Hide(TimeSpan duration)
    {
        showAgain = time.Now + duration;
        if (!startedHidden) Raylib.SetWindowState(ConfigFlags.HiddenWindow);
    }

    public void Dispose()
    {
        Graphics.Dispose();
        input.Dispose();
        Raylib.CloseWindow();
    }

    static void ComeToFront()
    {
        if (Raylib.IsWindowMinimized()) Raylib.RestoreWindow();
        Raylib.SetWindowFocused();
    }

    void Look(RunningGame game)
    {
        Raylib.PollInputEvents();
        closed |= Raylib.WindowShouldClose();
        input.Poll(game.Input, Size);
    }

    void ShowWhenDue()
    {
        if (showAgain == null || time.Now < showAgain) return;
        showAgain = null;
        if (!startedHidden) Raylib.ClearWindowState(ConfigFlags.HiddenWindow);
    }

    void TakeIn(RunningGame game)
    {
        game.Screen.Density = 96 * Math.Max(0.5f, Raylib.GetWindowScaleDPI().X);
        game.Screen.Size = Size;
        game.Lifecycle.SetFocused(startedHidden || IsScripted || Raylib.IsWindowFocused());
    }
}
