/*
 * ShowCreative opens nothing itself; it only reports the press to the ILayoutInteractivity that
 * Populate handed over.
 */
namespace KestRune.LiveOps;

/// <summary>The icon of a lasting creative.</summary>
[TechArtistDocumentation(DocumentationSection.TechArtistsLastingCreative)]
public sealed class LiveOpsCreativeIconButtonComponent : BaseLiveOpsPopupBehaviourComponent
{
    public override ElementTypeManifest ManifestCreativeType => ElementTypeManifest.CreativeIconButton;

    public void ShowCreative() => Interact();
}
