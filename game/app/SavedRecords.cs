using Engine;
using KestRune;
using Newtonsoft.Json;

namespace Blackjack;

/// <summary>
/// Keeps records in the game's storage, but reads them more strictly: a file in which the record itself is missing counts as
/// damaged, so that its last good content is used and nobody starts anew.
/// </summary>
public sealed class SavedRecords : IRecordStore
{
    bool failed;

    public T? Load<T>(string key)
        where T : class => JSON.DeserializeFromFile<Saved<T>>(SimpleStorage.Instance.FilePathForKey(key), default).Value;

    public void Save<T>(string key, T record)
        where T : class
    {
        try
        {
            SimpleStorage.Instance.Save(key, record);
            failed = false;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // A full disk must not stop a round. The record is right in memory, and its next change writes all of it.
            if (!failed) RunningGame.Current.Journal.Error($"Progress cannot be kept until there is room for it: {error.Message}");
            failed = true;
        }
    }

    public void Delete(string key) => SimpleStorage.Instance.Delete(key);

    readonly record struct Saved<T>([property: JsonProperty("value", Required = Required.Always)] T? Value);
}
