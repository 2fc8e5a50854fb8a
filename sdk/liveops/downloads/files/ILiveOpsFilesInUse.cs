namespace KestRune.LiveOps;

/// <summary>Knows whether some creative still needs a file.</summary>
public interface ILiveOpsFilesInUse
{
    bool IsFileUsed(ILiveOpsFile file);
}
