namespace KestRune.LiveOps;

/// <summary>Describes a plain button.</summary>
public sealed class ButtonManifest : BaseElementManifest;
