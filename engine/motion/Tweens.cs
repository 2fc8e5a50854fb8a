namespace Engine;

/// <summary>Plays all tweens, each frame in the order in which they were started.</summary>
public sealed class Tweens
{
    readonly RunningGame game;

    internal Tweens(RunningGame game) => this.game = game;

    internal void Run()
    {
    }
}
