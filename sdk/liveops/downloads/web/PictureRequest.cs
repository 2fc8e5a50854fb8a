using Engine;

namespace Kestrune.LiveOps.AssetBundleDownloading;

/// <summary>The result of fetching a picture. It has no texture when nothing came, or no picture.</summary>
public sealed record PictureRequest(WebResult Result, Texture? Texture);
