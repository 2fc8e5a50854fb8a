namespace KestRune.LiveOps;

/// <summary>Tells a handler of one kind of element only.</summary>
public sealed class ElementTypeManifestInteractivityProxy(ElementTypeManifest typeManifest, ILayoutInteractivity layoutInteractivity)
    : ILayoutInteractivity
{
    public void Interact(string name, ElementTypeManifest kind)
    {
        if (kind == typeManifest) layoutInteractivity.Interact(name, kind);
    }
}
