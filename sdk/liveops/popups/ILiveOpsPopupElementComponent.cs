namespace KestRune.LiveOps;

/// <summary>A place in a template that the layout fills.</summary>
public interface ILiveOpsPopupElementComponent
{
    string InternalName { get; }

    /// <exception cref="InvalidCastException">The layout's element is of another type.</exception>
    void Populate(IElementLayout elementLayout, ILayoutInteractivity layoutInteractivity, ILiveOpsProcessDelegate processDelegate, ITime time);

    BaseElementManifest CreateElementManifest();
}
