namespace KestRune.LiveOps;

/// <summary>Keeps files for those who ask for them again.</summary>
public interface ILiveOpsFileCache
{
    /// <exception cref="InvalidOperationException">The file is not in it.</exception>
    void RemoveCache(ILiveOpsFile file);
}
