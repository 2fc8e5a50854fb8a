namespace KestRune.LiveOps;

/// <summary>A button that leads somewhere in the game.</summary>
public sealed class AppLinkButtonPopupComponent : BlankPopupElementComponent<BaseElementManifest, AppLinkButtonLayoutValue>
{
    public override ElementTypeManifest ElementTypeManifest => ElementTypeManifest.AppLinkButton;

    public void Trigger() => Interact();
}
