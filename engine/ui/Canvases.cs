namespace Engine;

/// <summary>All canvases in their drawing order: gives the input to the topmost control, and lays out what changed.</summary>
public sealed class Canvases
{
    readonly RunningGame game;

    internal Canvases(RunningGame game) => this.game = game;

    internal void HandleInput()
    {
    }

    internal void LayOut()
    {
    }
}
