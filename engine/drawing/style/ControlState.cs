namespace Engine;

/// <summary>How a control looks at the moment.</summary>
public enum ControlState
{
    Normal,
    Hovered,
    Pressed,
    Disabled,

    /// <summary>A field that gets what is typed.</summary>
    Typing,
}
