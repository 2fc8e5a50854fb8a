/*
 * Opens the bundle on each load, hands out the popup component of its template, and lets go of the
 * bundle on unload.
 */
using Kestrune.LiveOps.AssetBundleDownloading;

namespace KestRune.LiveOps;

/// <summary>A bundle that is opened anew for each load.</summary>
public sealed class AssetBundleLiveOpsFile(AssetBundleRequest request) : BaseLiveOpsFile
{
    AssetBundle? bundle;
    int unloads;

    protected override async Task<LiveOpsPopupComponent?> LoadInternalAsync(string? popupName)
    {
        // If unloads is 0 here and an unload during the await makes it 1, the bundle just opened
        // is dropped, not stored.
        var unloadsBefore = unloads;
        var opened = await AssetBundle.OpenAsync(request);
        if (unloads != unloadsBefore)
        {
            opened.Unload();
            throw new OperationCanceledException("The file was unloaded while it was being loaded.");
        }

        // Stored before the name check, so that the base class can release it when the check
        // throws.
        bundle = opened;
        return opened.Template.Name == popupName
            ? opened.Template.Get<LiveOpsPopupComponent>()
            : throw new BundleException(request.Url, $"its template is \"{opened.Template.Name}\", not \"{popupName}\"");
    }

    protected override void UnLoadInternal()
    {
        unloads++;
        bundle?.Unload();
        bundle = null;
    }
}
