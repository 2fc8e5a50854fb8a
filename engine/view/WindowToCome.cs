namespace Engine;

/// <summary>The graphics of a game that gets ready while its window is still opening.</summary>
public sealed class WindowToCome : IGraphics
{
    public void Draw(RunningGame game) => throw new InvalidOperationException("Give the game its window's graphics before the first frame.");

    public void Expect(IEnumerable<Texture> pictures) => EarlyPainting.Start(pictures);
}
