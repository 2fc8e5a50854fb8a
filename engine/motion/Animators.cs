namespace Engine;

/// <summary>Something that clips move while its object is switched on.</summary>
interface IAnimated
{
    /// <param name="now">The game's own time in seconds.</param>
    void Animate(double now);
}

/// <summary>Moves all state machines and clip players on, once a frame.</summary>
public sealed class Animators
{
    readonly RunningGame game;
    readonly List<IAnimated?> playing = [];
    bool running;

    internal Animators(RunningGame game) => this.game = game;

    internal void Add(IAnimated animated) => playing.Add(animated);

    internal void Remove(IAnimated animated)
    {
        var index = playing.IndexOf(animated);
        if (index < 0) return;
        if (running) playing[index] = null;
        else playing.RemoveAt(index);
    }

    internal void Run()
    {
        running = true;
        for (var i = 0; i < playing.Count; i++)
        {
            try
            {
                playing[i]?.Animate(game.Clock.GameSeconds);
            }
            catch (Exception error)
            {
                game.Journal.Exception(error);
            }
        }

        running = false;
        playing.RemoveAll(static animated => animated == null);
    }
}
