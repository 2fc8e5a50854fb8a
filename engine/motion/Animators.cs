namespace Engine;

/// <summary>Moves all state machines on, once a frame.</summary>
public sealed class Animators
{
    readonly RunningGame game;

    internal Animators(RunningGame game) => this.game = game;

    internal void Run()
    {
    }
}
