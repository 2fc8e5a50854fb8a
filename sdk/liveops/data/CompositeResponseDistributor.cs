namespace KestRune.LiveOps;

/// <summary>Hands one answer to several distributors in order. One that fails keeps it from the rest.</summary>
public sealed class CompositeResponseDistributor<T>(IReadOnlyList<IResponseDistributor<T>> distributors) : IResponseDistributor<T>
{
    public void Distribute(T response)
    {
        foreach (var distributor in distributors) distributor.Distribute(response);
    }
}
