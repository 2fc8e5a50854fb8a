namespace Engine;

/// <summary>Lets the elements of its canvas be touched. Switched off, touches go through that canvas to whatever lies below.</summary>
public sealed class TouchReceiver : Component
{
    protected internal override void AddNeeded()
    {
        if (Get<Canvas>() == null) Object.Add<Canvas>();
    }
}
