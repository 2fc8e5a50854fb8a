namespace KestRune.LiveOps;

/// <summary>Describes a picture.</summary>
public sealed class PictureManifest : BaseElementManifest;
