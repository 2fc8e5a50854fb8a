namespace Engine;

/// <summary>Is called when an animator enters or leaves the state that it belongs to. Every animator has its own instance.</summary>
public abstract class StateBehaviour
{
    /// <param name="state">The <see cref="AnimatorId"/> of the state's name.</param>
    public virtual void OnEntered(int state)
    {
    }

    /// <inheritdoc cref="OnEntered"/>
    public virtual void OnExited(int state)
    {
    }
}
