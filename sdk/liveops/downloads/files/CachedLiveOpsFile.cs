namespace KestRune.LiveOps;

/// <summary>A file that several creatives share: all get the template of the first load, and the last to close unloads it.</summary>
public sealed class CachedLiveOpsFile(ILiveOpsFile liveOpsFile, ILiveOpsFilesInUse liveOpsFilesInUse, ILiveOpsFileCache liveOpsFileCache)
    : ILiveOpsFile
{
    Task<LiveOpsPopupComponent?>? load;

    // A creative that no container holds any more may load and unload the file again.
    bool cached = true;

    public ILiveOpsFile LiveOpsFile => liveOpsFile;

    public bool Loaded => liveOpsFile.Loaded;

    public Task<LiveOpsPopupComponent?>? LoadAsync(string? popupName) => Loaded ? load : load = liveOpsFile.LoadAsync(popupName);

    public void Unload()
    {
        if (liveOpsFilesInUse.IsFileUsed(this)) return;
        if (cached) liveOpsFileCache.RemoveCache(this);
        (cached, load) = (false, null);
        liveOpsFile.Unload();
    }
}
