namespace KestRune.LiveOps;

/// <summary>Describes a text that the server writes.</summary>
public sealed class TextManifest : BaseElementManifest;
