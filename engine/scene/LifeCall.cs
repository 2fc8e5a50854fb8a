namespace Engine;

/// <summary>The calls that a component can get from the frame loop.</summary>
enum LifeCall
{
    Created,
    Enabled,
    Start,
    FixedStep,
    Update,
    LateUpdate,
    Disabled,
    Destroyed,
    Paused,
    Resumed,
    FocusLost,
    FocusGained,
    Quit,
}

/// <summary>How far a component has come in its life.</summary>
[Flags]
enum LifeStage
{
    None = 0,
    Created = 1,
    Enabled = 2,
    Started = 4,

    /// <summary>Gets the frame's calls.</summary>
    InFrame = 8,
}
