namespace Engine;

/// <summary>Something in the room that cameras can see. It says what it looks like when a camera asks.</summary>
public abstract class Visible : Component
{
    /// <summary>Adds what there is to see; called for each camera that looks.</summary>
    protected internal abstract void Show(CameraView view);

    protected override void OnEnabled() => Sights.Current.Things.Add(this);

    protected override void OnDisabled() => Sights.Current.Things.Remove(this);
}
