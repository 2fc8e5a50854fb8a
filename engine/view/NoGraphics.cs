namespace Engine;

/// <summary>For games that nobody looks at.</summary>
public sealed class NoGraphics : IGraphics
{
    public void Draw(RunningGame game)
    {
    }
}
