/*
 * Looks up a product's metadata and writes its price, while subclasses pick the product or hide
 * the object instead of calling PopulatePrice.
 */
using Engine;

namespace KestRune.LiveOps;

/// <summary>Shows a price as the store writes it; as code and number when no font has its sign.</summary>
[TechArtistDocumentation(DocumentationSection.TechArtistsOfferPrice)]
public abstract class BasePriceOfferContainerComponent : BaseOfferContainerComponent
{
    public required IShowsText PriceText { get; set; }

    protected void PopulatePrice(string? storeProductId, ILiveOpsProcessDelegate processDelegate)
    {
        // Undoes a Hide from an earlier offer that had no price to show.
        Show();
        var metadata = (storeProductId == null ? null : processDelegate.GetStoreProductMetadata(storeProductId))
            ?? throw new InvalidOperationException($"The store has no price for \"{storeProductId}\": ask it before the popup is shown.");

        var text = metadata.LocalizedPriceString;
        // A single missing character replaces the whole text, giving code, space and number, such
        // as EUR 4.99.
        if (Game.Style.Fonts.Missing(text) is { Count: > 0 } missing)
        {
            text = $"{metadata.IsoCurrencyCode} {metadata.LocalizedPrice}";
            Game.Journal.Info($"Missing characters {string.Join(',', missing)} in string {text}");
        }

        PriceText.Text = text;
    }
}
