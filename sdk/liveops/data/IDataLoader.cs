namespace KestRune.LiveOps;

/// <summary>Fetches a record; null when it cannot be fetched.</summary>
public interface IDataLoader<T>
{
    Task<T?> LoadDataAsync();
}
