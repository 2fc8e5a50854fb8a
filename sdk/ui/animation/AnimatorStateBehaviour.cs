using Engine;

namespace KestRune.TechArt;

/// <summary>Raises events when the state that it is put on is entered and left.</summary>
public sealed class AnimatorStateBehaviour : StateBehaviour
{
    public event Action<int>? OnStateEntered;

    public event Action<int>? OnStateExited;

    public override void OnEntered(int state) => OnStateEntered?.Invoke(state);

    public override void OnExited(int state) => OnStateExited?.Invoke(state);
}
