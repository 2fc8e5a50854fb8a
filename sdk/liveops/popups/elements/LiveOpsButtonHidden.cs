namespace KestRune.LiveOps;

/// <summary>Keeps the plain button out of the list from which authors choose.</summary>
public static class LiveOpsButtonHidden
{
    /// <summary>Names a button in a template's description.</summary>
    public sealed class LiveOpsButtonPopupComponent : BlankPopupElementComponent<ButtonManifest, IElementLayout>
    {
        public override ElementTypeManifest ElementTypeManifest => ElementTypeManifest.Button;
    }
}
