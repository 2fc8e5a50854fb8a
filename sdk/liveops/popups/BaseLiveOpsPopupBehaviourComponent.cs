/*
 * Keeps what Populate is given, so that a subclass can later call Interact and have its
 * ManifestCreativeType reported.
 */
using Engine;

namespace KestRune.LiveOps;

/// <summary>A behaviour that reports its use under its kind alone, having no name.</summary>
public abstract class BaseLiveOpsPopupBehaviourComponent : Component, ILiveOpsPopupBehaviourComponent
{
    ILayoutInteractivity? layoutInteractivity;

    public ILiveOpsProcessDelegate? LiveOpsProcessDelegate { get; private set; }

    public abstract ElementTypeManifest ManifestCreativeType { get; }

    /// <summary>
    /// An override must call this one, or Interact has nothing to report to.
    /// </summary>
    public virtual void Populate(ILayoutInteractivity layoutInteractivity, ILiveOpsProcessDelegate processDelegate)
    {
        this.layoutInteractivity = layoutInteractivity;
        LiveOpsProcessDelegate = processDelegate;
    }

    /// <summary>
    /// A call before Populate is dropped silently, because layoutInteractivity is still null.
    /// </summary>
    protected void Interact() => layoutInteractivity?.Interact("", ManifestCreativeType);
}
