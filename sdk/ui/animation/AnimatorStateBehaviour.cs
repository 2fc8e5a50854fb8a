using Engine;

namespace KestRune.TechArt;

/// <summary>Put on a state of a state machine, it tells when that state is entered and left.</summary>
public sealed class AnimatorStateBehaviour : StateBehaviour
{
    public event Action<int>? OnStateEntered;

    public event Action<int>? OnStateExited;

    public override void OnEntered(int state) => OnStateEntered?.Invoke(state);

    public override void OnExited(int state) => OnStateExited?.Invoke(state);
}
