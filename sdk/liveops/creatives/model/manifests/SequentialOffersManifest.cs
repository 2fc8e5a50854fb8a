namespace KestRune.LiveOps;

/// <summary>Describes a sequence of offers.</summary>
public sealed class SequentialOffersManifest : BaseElementManifest;
