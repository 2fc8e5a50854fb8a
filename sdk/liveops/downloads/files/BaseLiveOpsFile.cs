/*
 * Guards the two abstract hooks with the Loaded flag: a load passes only while it is false, an
 * unload only while it is true.
 */
using Engine;

namespace KestRune.LiveOps;

/// <summary>Sees to it that loading and unloading take turns. A load that fails leaves the file unloaded.</summary>
public abstract class BaseLiveOpsFile : ILiveOpsFile
{
    public bool Loaded { get; private set; }

    public Task<LiveOpsPopupComponent?>? LoadAsync(string? popupName)
    {
        if (!Loaded) return Load(popupName);
        RunningGame.Current.Journal.Warning($"Try load loaded AssetBundle {popupName}");
        return null;
    }

    public void Unload()
    {
        if (!Loaded)
        {
            RunningGame.Current.Journal.Warning("Try to unload unloaded AssetBundle");
            return;
        }

        Loaded = false;
        UnLoadInternal();
    }

    /// <exception cref="OperationCanceledException">The file was unloaded meanwhile.</exception>
    protected abstract Task<LiveOpsPopupComponent?> LoadInternalAsync(string? popupName);

    protected abstract void UnLoadInternal();

    async Task<LiveOpsPopupComponent?> Load(string? popupName)
    {
        // Set before the first await, so that a second load is turned away, and an unload let
        // through, while this one still runs.
        Loaded = true;
        try
        {
            return await LoadInternalAsync(popupName);
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            // A cancelled load never gets here: its file was unloaded already, and Loaded may by
            // then belong to a newer load.
            if (Loaded) Unload();
            throw;
        }
    }
}
