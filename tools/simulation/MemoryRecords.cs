using Blackjack;

/// <summary>Keeps each record as it is, for play that nobody needs to remember.</summary>
public sealed class MemoryRecords : IRecordStore
{
    readonly Dictionary<string, object> records = [];

    public T? Load<T>(string key)
        where T : class => records.GetValueOrDefault(key) as T;

    public void Save<T>(string key, T record)
        where T : class => records[key] = record;

    public void Delete(string key) => records.Remove(key);
}
