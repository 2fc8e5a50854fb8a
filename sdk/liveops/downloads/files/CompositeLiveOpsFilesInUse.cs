namespace KestRune.LiveOps;

/// <summary>A file counts as in use when any of several containers uses it.</summary>
public sealed class CompositeLiveOpsFilesInUse(params ILiveOpsFilesInUse[] members) : ILiveOpsFilesInUse
{
    public bool IsFileUsed(ILiveOpsFile file) => members.Any(member => member.IsFileUsed(file));
}
