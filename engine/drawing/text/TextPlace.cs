namespace Engine;

/// <summary>Where lines stand in their box, from top to bottom.</summary>
public enum TextPlace
{
    Top,
    Middle,
    Bottom,
}
