namespace KestRune.LiveOps;

/// <summary>A file is in use when it is anywhere.</summary>
public sealed class CompositeLiveOpsFilesInUse(params ILiveOpsFilesInUse[] members) : ILiveOpsFilesInUse
{
    public bool IsFileUsed(ILiveOpsFile file) => members.Any(member => member.IsFileUsed(file));
}
