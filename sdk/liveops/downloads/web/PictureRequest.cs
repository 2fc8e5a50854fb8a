using Engine;

namespace Kestrune.LiveOps.AssetBundleDownloading;

/// <summary>What came of asking for a picture: no texture when nothing came, or something else.</summary>
public sealed record PictureRequest(WebResult Result, Texture? Texture);
