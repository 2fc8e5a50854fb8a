namespace KestRune.LiveOps;

/// <summary>Makes a fresh request for each attempt.</summary>
public interface ILiveOpsRequestCreator<out TRequest>
{
    TRequest Create();
}
