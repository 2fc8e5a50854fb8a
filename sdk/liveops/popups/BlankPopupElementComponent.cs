namespace KestRune.LiveOps;

/// <summary>An element that shows nothing of its layout.</summary>
public abstract class BlankPopupElementComponent<TManifest, TValue> : BaseLiveOpsPopupElementComponent<TManifest, TValue>
    where TManifest : BaseElementManifest, new()
{
    protected sealed override void PopulateInternal(TValue value, ILiveOpsProcessDelegate processDelegate, ITime time)
    {
    }
}
