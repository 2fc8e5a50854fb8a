namespace Engine;

/// <summary>Where lines stand in their box, from side to side.</summary>
public enum TextAlign
{
    Left,
    Middle,
    Right,
}
