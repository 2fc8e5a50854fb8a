namespace KestRune.LiveOps;

/// <summary>Keeps one record for later.</summary>
public interface IDataCache<T>
{
    T? LoadData();

    void CacheData(T? data);
}
