using Engine;

namespace KestRune.LiveOps;

/// <summary>Shows the picture that was fetched for it; without one, what the template has. The texture stays the creative's.</summary>
public sealed class PictureComponent : BaseLiveOpsPopupElementComponent<PictureManifest, PictureLayoutValue>
{
    public required Picture Image { get; set; }

    public override ElementTypeManifest ElementTypeManifest => ElementTypeManifest.Picture;

    protected override void PopulateInternal(PictureLayoutValue value, ILiveOpsProcessDelegate processDelegate, ITime time)
    {
        if (value.PictureTexture is { Destroyed: false } texture) (Image.Texture, Image.Alpha) = (texture, 1);
    }

    protected override void OnDestroyed() => Image.Texture = null;
}
