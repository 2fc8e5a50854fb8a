namespace KestRune.LiveOps;

/// <summary>Describes a text in the player's language.</summary>
public sealed class TextLocalizedManifest : BaseElementManifest;
