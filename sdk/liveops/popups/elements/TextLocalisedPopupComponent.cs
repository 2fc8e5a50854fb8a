namespace KestRune.LiveOps;

/// <summary>An element for one of the game's own texts.</summary>
[TechArtistDocumentation(DocumentationSection.TechArtistsText)]
public abstract class TextLocalisedPopupComponent : BaseLiveOpsPopupElementComponent<TextLocalizedManifest, TextLocalisedLayoutValue>
{
    public override ElementTypeManifest ElementTypeManifest => ElementTypeManifest.TextLocalised;
}
