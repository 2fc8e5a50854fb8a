namespace KestRune.LiveOps;

/// <summary>Fills in its share of a request.</summary>
public interface IRequestBuilder<in TRequest>
{
    void Build(TRequest request);
}
