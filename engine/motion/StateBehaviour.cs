namespace Engine;

/// <summary>Is told when an animator enters or leaves the state that it was given to. Every animator has its own.</summary>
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
