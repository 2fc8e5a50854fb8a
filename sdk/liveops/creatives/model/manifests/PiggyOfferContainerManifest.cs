namespace KestRune.LiveOps;

/// <summary>Describes the offer that breaks a piggy bank.</summary>
public sealed class PiggyOfferContainerManifest : BaseElementManifest;
