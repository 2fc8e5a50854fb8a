namespace KestRune.LiveOps;

/// <summary>Reports that the player wants the popup gone, and then closes it.</summary>
public sealed class CreativeCloseComponent : BlankPopupElementComponent<BaseElementManifest, CreativeCloseLayoutValue>, ICreativeClose
{
    public event EventHandler? Closed;

    public override ElementTypeManifest ElementTypeManifest => ElementTypeManifest.CreativeClose;

    public void OnClose()
    {
        Interact();
        Closed?.Invoke(this, EventArgs.Empty);
    }
}
