namespace Engine;

/// <summary>Shows a game. The window draws it; a game without a window has none of it.</summary>
public interface IGraphics
{
    void Draw(RunningGame game);

    /// <summary>Names pictures that will be seen soon, so that those that take long can be painted while the game goes on.</summary>
    void Expect(IEnumerable<Texture> pictures)
    {
    }
}
