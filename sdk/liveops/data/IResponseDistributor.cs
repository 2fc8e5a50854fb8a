namespace KestRune.LiveOps;

/// <summary>Takes from an answer of the server what concerns it.</summary>
public interface IResponseDistributor<in T>
{
    void Distribute(T response);
}
