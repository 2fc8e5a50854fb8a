namespace Engine;

/// <summary>Shows a game. The window draws it; a game without a window has none of it.</summary>
public interface IGraphics
{
    void Draw(RunningGame game);
}
