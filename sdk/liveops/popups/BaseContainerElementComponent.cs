using Engine;

namespace KestRune.LiveOps;

/// <summary>Shows one aspect of the value of an element above it.</summary>
public abstract class BaseContainerElementComponent<TValue> : Component
{
    public void Populate(TValue value, ILiveOpsProcessDelegate processDelegate) => PopulateInternal(value, processDelegate);

    public void Show() => Object.Active = true;

    public void Hide() => Object.Active = false;

    protected abstract void PopulateInternal(TValue value, ILiveOpsProcessDelegate processDelegate);

    /// <summary>Shows or hides the object, and returns which.</summary>
    protected bool ShowIf(bool shown) => Object.Active = shown;
}
