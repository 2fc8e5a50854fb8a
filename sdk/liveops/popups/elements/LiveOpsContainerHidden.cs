namespace KestRune.LiveOps;

/// <summary>Keeps the plain container out of the list from which authors choose.</summary>
public static class LiveOpsContainerHidden
{
    /// <summary>Groups the elements below it in a template's description.</summary>
    public sealed class LiveOpsContainerPopupComponent : BlankPopupElementComponent<ContainerManifest, IElementLayout>
    {
        public override ElementTypeManifest ElementTypeManifest => ElementTypeManifest.Container;
    }
}
