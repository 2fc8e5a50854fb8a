namespace KestRune.LiveOps;

/// <summary>An element for words that the server writes.</summary>
[TechArtistDocumentation(DocumentationSection.TechArtistsText)]
public abstract class LiveOpsTextPopupComponent : BaseLiveOpsPopupElementComponent<TextManifest, TextLayoutValue>
{
    public override ElementTypeManifest ElementTypeManifest => ElementTypeManifest.Text;
}
