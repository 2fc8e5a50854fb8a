namespace KestRune.LiveOps;

/// <summary>A file that several creatives share: all get the template of the first load, and the last to close unloads it.</summary>
public sealed class CachedLiveOpsFile(ILiveOpsFile liveOpsFile, ILiveOpsFilesInUse liveOpsFilesInUse, ILiveOpsFileCache liveOpsFileCache)
    : ILiveOpsFile
{
    Task<LiveOpsPopupComponent?>? load;

    public ILiveOpsFile LiveOpsFile => liveOpsFile;

    public bool Loaded => liveOpsFile.Loaded;

    public Task<LiveOpsPopupComponent?>? LoadAsync(string? popupName) => Loaded ? load : load = liveOpsFile.LoadAsync(popupName);

    public void Unload()
    {
        if (liveOpsFilesInUse.IsFileUsed(this)) return;
        liveOpsFileCache.RemoveCache(this);
        load = null;
        liveOpsFile.Unload();
    }
}
