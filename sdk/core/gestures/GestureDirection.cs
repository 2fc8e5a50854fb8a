namespace KestRune;

/// <summary>The way a finger moved; counter-clockwise from the right.</summary>
public enum GestureDirection
{
    Right,
    UpRight,
    Up,
    UpLeft,
    Left,
    DownLeft,
    Down,
    DownRight,
}
