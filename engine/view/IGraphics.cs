namespace Engine;

/// <summary>Draws a game's frames.</summary>
public interface IGraphics
{
    void Draw(RunningGame game);

    /// <summary>Names pictures that will be seen soon, so that those that take long can be painted while the game goes on.</summary>
    void Expect(IEnumerable<Texture> pictures)
    {
    }
}
