using System.Collections.Concurrent;

namespace Engine;

/// <summary>
/// Everything that one game uses: its clock, random numbers, scenes and files. Several can run side by side in one process, each on its own
/// main thread.
/// </summary>
public sealed class RunningGame : IDisposable
{
    [ThreadStatic]
    static RunningGame? current;

    readonly WorkTimer sinceMade;

    public RunningGame(GameSetup setup)
    {
        Setup = setup;
        Stepped = setup.Stepped;
        Journal = new Journal();
        MainThread = new MainThread(Journal);
        using var _ = Enter();
        Clock = new GameClock(setup.StartTime ?? DateTimeOffset.Now);
        sinceMade = WorkTimer.Start();
        Chance = new Chance(setup.Seed);
        Background = new Background(this);
        Lifecycle = new Lifecycle(this);
        Scenes = new Scenes(this);
        Messages = new ObjectMessages(this);
        Routines = new Routines(this);
        Animators = new Animators(this);
        Tweens = new Tweens(this);
        Files = new GameFiles(this);
        Settings = new StoredSettings(this);
        Resources = new PackagedResources(setup.ResourceFolder, Journal);
        Translations = new Translations(this);
        Web = new WebClient(this);
        Device = new DeviceFacts(this);
        Screen = new ScreenFacts(setup.WindowSize);
        Input = new InputState();
        Canvases = new Canvases(this);
        Sounds = new SoundStage(this, setup.SoundDevice);
        Graphics = setup.Graphics;
        Style = new Style(new FontLibrary(Path.Combine(setup.ResourceFolder, "fonts"), Journal.Error));
    }

    /// <summary>The game that the calling code belongs to.</summary>
    public static RunningGame Current =>
        current ?? throw new InvalidOperationException("No game runs on this thread. Enter one first, or ask for it on its main thread.");

    public static bool IsAny => current != null;

    public GameSetup Setup { get; }

    /// <summary>A test moves the clock; nobody waits for real time.</summary>
    public bool Stepped { get; }

    public Journal Journal { get; }

    public MainThread MainThread { get; }

    public GameClock Clock { get; }

    /// <summary>The time since this game was made. Unlike its clock, it counts the time before the first frame and within a frame.</summary>
    public TimeSpan Age => sinceMade.Elapsed;

    public Chance Chance { get; set; }

    public Background Background { get; }

    public Lifecycle Lifecycle { get; }

    public Scenes Scenes { get; }

    public ObjectMessages Messages { get; }

    public Routines Routines { get; }

    public Animators Animators { get; }

    public Tweens Tweens { get; }

    public GameFiles Files { get; }

    public StoredSettings Settings { get; }

    public PackagedResources Resources { get; }

    public Translations Translations { get; }

    public WebClient Web { get; }

    public DeviceFacts Device { get; }

    public ScreenFacts Screen { get; }

    public InputState Input { get; }

    public Canvases Canvases { get; }

    public SoundStage Sounds { get; }

    public IGraphics Graphics { get; set; }

    public Style Style { get; }

    /// <summary>What every <see cref="PerGame{T}"/> holds for this game; work on other threads looks there too.</summary>
    internal ConcurrentDictionary<object, object> Kept { get; } = new();

    /// <summary>Set by whatever asks the program to end; the host looks at it after each frame.</summary>
    public bool WantsToQuit { get; set; }

    /// <summary>Makes this the thread's current game until the result is disposed of.</summary>
    public Entry Enter()
    {
        var entry = new Entry(current, SynchronizationContext.Current);
        current = this;
        SynchronizationContext.SetSynchronizationContext(MainThread);
        return entry;
    }

    /// <summary>Writes everything that waits to be written, and does not return before it is safe. False when it cannot be written.</summary>
    public bool SaveNow()
    {
        var saved = Files.Unsaved.TryAgain() & Settings.Save();
        Files.WaitUntilSafe();
        return saved && Files.KeepsProgress;
    }

    public void Dispose()
    {
        using var _ = Enter();
        Lifecycle.Quit();
        Sounds.Dispose();
        Device.Dispose();
        Files.Dispose();

        // Requests that are still under way now fail, and that is no news.
        Journal.Close();
        Web.Dispose();
    }

    internal Entry EnterFromAnotherThread()
    {
        var entry = new Entry(current, SynchronizationContext.Current);
        current = this;
        return entry;
    }

    public readonly struct Entry : IDisposable
    {
        readonly RunningGame? gameBefore;
        readonly SynchronizationContext? contextBefore;

        internal Entry(RunningGame? gameBefore, SynchronizationContext? contextBefore)
        {
            this.gameBefore = gameBefore;
            this.contextBefore = contextBefore;
        }

        public void Dispose()
        {
            current = gameBefore;
            SynchronizationContext.SetSynchronizationContext(contextBefore);
        }
    }
}
