namespace Engine;

/// <summary>Makes the buttons and switches of all screens. These are plain ones; a game puts in a kit whose controls move.</summary>
public class ControlKit
{
    public virtual Button NewButton() => new();

    public virtual Toggle NewToggle() => new();

    /// <summary>Gives the control on this object its motions, and the object back.</summary>
    public virtual SceneObject Animate(SceneObject control) => control;
}
