namespace Engine;

/// <summary>The graphics of a game without a window: nothing is drawn.</summary>
public sealed class HeadlessGraphics : IGraphics
{
    public void Draw(RunningGame game)
    {
    }
}
