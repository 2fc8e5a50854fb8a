namespace Engine;

/// <summary>How a control looks at the moment.</summary>
public enum ControlState
{
    Normal,
    Hovered,
    Pressed,
    Disabled,

    /// <summary>A text field that has the keyboard.</summary>
    Typing,
}
