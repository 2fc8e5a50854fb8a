namespace KestRune.LiveOps;

/// <summary>A downloaded template, which takes up pictures and objects only while it is loaded.</summary>
public interface ILiveOpsFile
{
    bool Loaded { get; }

    /// <summary>The root of the template. A file that cannot be shared gives no task at all while it is loaded.</summary>
    Task<LiveOpsPopupComponent?>? LoadAsync(string? popupName);

    void Unload();
}
