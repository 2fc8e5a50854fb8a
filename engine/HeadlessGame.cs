using System.Numerics;

namespace Engine;

/// <summary>A game without a window, on a clock that its caller steps: minutes of play take milliseconds, and two runs are the same.</summary>
public sealed class HeadlessGame : IDisposable
{
    static readonly TimeSpan LongestTask = TimeSpan.FromMinutes(10);

    readonly RunningGame.Entry entry;
    readonly GameLoop loop;
    readonly string folder;

    HeadlessGame(GameSetup setup, string folder)
    {
        this.folder = folder;
        Game = new RunningGame(setup);
        loop = new GameLoop(Game);
        entry = Game.Enter();
        Game.Journal.Written += Lines.Add;
    }

    public RunningGame Game { get; }

    /// <summary>How long each frame takes, in the game's time.</summary>
    public TimeSpan FrameTime { get; set; } = TimeSpan.FromSeconds(1) / 60;

    /// <summary>Everything that was written to the journal.</summary>
    public List<JournalLine> Lines { get; } = [];

    /// <summary>Starts a game in a temporary folder that is deleted with it. <paramref name="change"/> can alter the setup.</summary>
    public static HeadlessGame Start(Func<GameSetup, GameSetup>? change = null)
    {
        var folder = Directory.CreateTempSubdirectory("blackjack-").FullName;
        var setup = new GameSetup
        {
            ResourceFolder = Path.Combine(AppContext.BaseDirectory, "resources"),
            DataFolder = Path.Combine(folder, "data"),
            SettingsFile = Path.Combine(folder, "settings.json"),
            Stepped = true,
            StartTime = new DateTimeOffset(2026, 3, 2, 20, 0, 0, TimeSpan.Zero),
            Seed = 1,
        };
        try
        {
            return new HeadlessGame(change?.Invoke(setup) ?? setup, folder);
        }
        catch
        {
            Directory.Delete(folder, recursive: true);
            throw;
        }
    }

    public void Run(double seconds)
    {
        for (var end = Game.Clock.SinceStart.TotalSeconds + seconds - 1e-6; Game.Clock.SinceStart.TotalSeconds < end;) Frame();
    }

    /// <summary>As in a window, a paused game gets no frames: only time passes.</summary>
    public void Frame()
    {
        if (Game.Lifecycle.Paused) Game.Clock.Advance(FrameTime, TimeSpan.Zero);
        else loop.Frame(FrameTime);
    }

    /// <summary>Plays on until the task has ended, and gives its result.</summary>
    public T ResultOf<T>(Task<T> task)
    {
        for (var end = Game.Clock.SinceStart + LongestTask; !task.IsCompleted; Frame())
        {
            if (Game.Clock.SinceStart > end) throw new TimeoutException($"The task did not end within {LongestTask.TotalMinutes} minutes of play.");
        }

        return task.GetAwaiter().GetResult();
    }

    public void Resize(int width, int height) => Game.Screen.Size = new Vector2(width, height);

    public void Dispose()
    {
        Game.Dispose();
        entry.Dispose();
        Directory.Delete(folder, recursive: true);
    }
}
