namespace KestRune.LiveOps;

/// <summary>Keeps files for those who ask for them again.</summary>
public interface ILiveOpsFileCache
{
    /// <summary>Does nothing for a file that is not in it.</summary>
    void RemoveCache(ILiveOpsFile file);
}
