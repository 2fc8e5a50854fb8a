namespace Engine;

/// <summary>
/// A piece of behaviour on an object. Created and enabled run before the call that made it returns; start runs once, before the first
/// update; destroying runs disabled, then destroyed.
/// </summary>
public abstract class Component : IPlaced
{
    bool enabled = true;
    bool taken;

    /// <summary>The object that this belongs to.</summary>
    public SceneObject Object { get; internal set; } = null!;

    public Transform Transform => Object.Transform;

    public string Name => Object.Name;

    /// <summary>A component that is not enabled loses its frame calls and nothing else.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value) return;
            enabled = value;
            if (Stage.HasFlag(LifeStage.Enabled)) Object.Scene!.Callbacks.FrameCallsChanged(this);
        }
    }

    /// <summary>Enabled, and its object is active and so is everything above it.</summary>
    public bool ActiveAndEnabled => enabled && Object.ActiveInTree && !Destroyed;

    /// <summary>True from the call of <see cref="Destroy"/> on. Ask <see cref="Existence.Exists(Component?)"/>, which also takes null.</summary>
    public bool Destroyed => taken || Object is { Destroyed: true };

    internal LifeStage Stage { get; set; }

    protected static RunningGame Game => RunningGame.Current;

    public T? Get<T>() where T : class => Object.Get<T>();

    /// <summary>Removes only this component from its object.</summary>
    public void Destroy()
    {
        if (Destroyed) return;
        taken = true;
        Object.Dropped(this);
    }

    /// <summary>Plays a routine that ends for good when the object is switched off or destroyed. It runs at once up to its first wait.</summary>
    public Routine StartRoutine(IEnumerator<Wait?> steps) => Game.Routines.Start(this, steps);

    /// <summary>Adds the other components that this one requires.</summary>
    protected internal virtual void AddNeeded()
    {
    }

    internal Component ShallowCopy()
    {
        var copy = (Component)MemberwiseClone();
        copy.Stage = LifeStage.None;
        return copy;
    }

    internal void Call(LifeCall call)
    {
        switch (call)
        {
            case LifeCall.Created: OnCreated(); break;
            case LifeCall.Enabled: OnEnabled(); break;
            case LifeCall.Start: OnStart(); break;
            case LifeCall.FixedStep: OnFixedStep(); break;
            case LifeCall.Update: OnUpdate(); break;
            case LifeCall.LateUpdate: OnLateUpdate(); break;
            case LifeCall.Disabled: OnDisabled(); break;
            case LifeCall.Destroyed: OnDestroyed(); break;
            case LifeCall.Paused: OnPaused(true); break;
            case LifeCall.Resumed: OnPaused(false); break;
            case LifeCall.FocusLost: OnFocused(false); break;
            case LifeCall.FocusGained: OnFocused(true); break;
            case LifeCall.Quit: OnQuit(); break;
        }
    }

    protected virtual void OnCreated()
    {
    }

    protected virtual void OnEnabled()
    {
    }

    protected virtual void OnStart()
    {
    }

    protected virtual void OnFixedStep()
    {
    }

    protected virtual void OnUpdate()
    {
    }

    protected virtual void OnLateUpdate()
    {
    }

    protected virtual void OnDisabled()
    {
    }

    protected virtual void OnDestroyed()
    {
    }

    protected virtual void OnPaused(bool paused)
    {
    }

    protected virtual void OnFocused(bool focused)
    {
    }

    protected virtual void OnQuit()
    {
    }
}
