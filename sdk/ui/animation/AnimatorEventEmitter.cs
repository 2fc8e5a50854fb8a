using Engine;

namespace KestRune.TechArt;

/// <summary>Passes on the events of all watched states of an animator, so that one subscription is enough.</summary>
public sealed class AnimatorEventEmitter : Component
{
    AnimatorStateBehaviour[] stateBehaviours = [];

    public event Action<int>? OnStateEntered;

    public event Action<int>? OnStateExited;

    /// <summary>By default, the animator on the same object.</summary>
    public Animator? Animator { get; set; }

    protected override void OnEnabled()
    {
        Animator ??= Get<Animator>();
        stateBehaviours = Animator?.Behaviours<AnimatorStateBehaviour>().ToArray() ?? [];
        foreach (var state in stateBehaviours)
        {
            state.OnStateEntered += NotifyStateEntered;
            state.OnStateExited += NotifyStateExited;
        }
    }

    protected override void OnDisabled()
    {
        foreach (var state in stateBehaviours)
        {
            state.OnStateEntered -= NotifyStateEntered;
            state.OnStateExited -= NotifyStateExited;
        }
    }

    void NotifyStateEntered(int stateNameHash) => OnStateEntered?.Invoke(stateNameHash);

    void NotifyStateExited(int stateNameHash) => OnStateExited?.Invoke(stateNameHash);
}
