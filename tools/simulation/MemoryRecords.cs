/*
 * Keeps records as object references in a dictionary, without serializing them, so Load hands back
 * the same instance that Save was given.
 */
using Blackjack;

/// <summary>A record store in memory, for simulated play.</summary>
public sealed class MemoryRecords : IRecordStore
{
    readonly Dictionary<string, object> records = [];

    public T? Load<T>(string key)
        where T : class => records.GetValueOrDefault(key) as T;

    public void Save<T>(string key, T record)
        where T : class => records[key] = record;

    public void Delete(string key) => records.Remove(key);

    /// <summary>
    /// True even for a key without a record, for which Load returns null.
    /// </summary>
    public bool IsSaved(string key) => true;
}
