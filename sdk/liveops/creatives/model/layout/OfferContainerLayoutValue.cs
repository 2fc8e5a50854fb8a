namespace KestRune.LiveOps;

/// <summary>One offer, on the same terms as an item of the catalogue.</summary>
[Documentation(DocumentationSection.CreativeOffer)]
public sealed class OfferContainerLayoutValue : ShopItem;
