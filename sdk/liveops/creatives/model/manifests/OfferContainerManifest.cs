namespace KestRune.LiveOps;

/// <summary>Describes an offer.</summary>
public sealed class OfferContainerManifest : BaseElementManifest;
