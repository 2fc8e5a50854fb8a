using Engine;

namespace KestRune.LiveOps;

/// <summary>An element that is filled with one kind of value. One that needs none takes <see cref="IElementLayout"/>, and so any layout.</summary>
public abstract class BaseLiveOpsPopupElementComponent<TManifest, TValue> : Component, ILiveOpsPopupElementComponent, INamedElement
    where TManifest : BaseElementManifest, new()
{
    IElementLayout? elementLayout;

    public string InternalName { get; set; } = "";

    /// <summary>A note for those who fill the template.</summary>
    public string Description { get; set; } = "";

    public ILayoutInteractivity? LayoutInteractivity { get; private set; }

    public abstract ElementTypeManifest ElementTypeManifest { get; }

    public void Populate(IElementLayout elementLayout, ILayoutInteractivity layoutInteractivity, ILiveOpsProcessDelegate processDelegate, ITime time)
    {
        this.elementLayout = elementLayout;
        LayoutInteractivity = layoutInteractivity;
        var value = elementLayout switch
        {
            ElementLayout<TValue> element => element.Value,
            TValue any => any,
            _ => throw new InvalidCastException($"\"{InternalName}\" is a {ElementTypeManifest}, not \"{elementLayout.Type}\" as in the layout."),
        };
        PopulateInternal(value, processDelegate, time);
    }

    public BaseElementManifest CreateElementManifest() => CreateElementManifestInternal();

    protected virtual TManifest CreateElementManifestInternal() =>
        new() { InternalName = InternalName, Description = Description, Type = ElementTypeManifest };

    protected abstract void PopulateInternal(TValue value, ILiveOpsProcessDelegate processDelegate, ITime time);

    /// <summary>Reports that the player used this element. Does nothing when the layout did not fill it.</summary>
    protected void Interact() => LayoutInteractivity?.Interact(elementLayout?.InternalName ?? "", ElementTypeManifest);

    /// <summary>Interacts when the purchase has succeeded, even if the popup is gone by then.</summary>
    protected async Task Buy(ShopItem? item, ILiveOpsProcessDelegate? processDelegate)
    {
        if (item != null && processDelegate != null && await processDelegate.MakePurchase(item)) Interact();
    }
}
