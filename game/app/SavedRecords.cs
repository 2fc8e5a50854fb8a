using Engine;
using KestRune;
using Newtonsoft.Json;

namespace Blackjack;

/// <summary>
/// Keeps records in the game's storage, but reads them more strictly: a file without its record counts as damaged, so that the backup is
/// used and the player does not start from nothing.
/// </summary>
public sealed class SavedRecords : IRecordStore
{
    static UnsavedChanges Changes => RunningGame.Current.Files.Unsaved;

    public T? Load<T>(string key)
        where T : class => JSON.DeserializeFromSave<Saved<T>>(SimpleStorage.Instance.FilePathForKey(key), default).Value;

    /// <summary>A full disk must not stop a round: the record is right in memory, and is written when there is room.</summary>
    public void Save<T>(string key, T record, string? after = null)
        where T : class => Changes.Save(key, () => SimpleStorage.Instance.Save(key, record), after: after);

    public void Delete(string key, string? after = null) => Changes.Save(key, () => SimpleStorage.Instance.Delete(key), after: after);

    public bool IsSaved(string key) => !Changes.Waits(key);

    readonly record struct Saved<T>([property: JsonProperty("value", Required = Required.Always)] T? Value);
}
