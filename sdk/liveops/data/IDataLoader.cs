namespace KestRune.LiveOps;

/// <summary>Fetches a record, or none when there is none to be had.</summary>
public interface IDataLoader<T>
{
    Task<T?> LoadDataAsync();
}
