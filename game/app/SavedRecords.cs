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
    public void Save<T>(string key, T record)
        where T : class => Write(key, () => SimpleStorage.Instance.Save(key, record));

    public void Delete(string key) => Write(key, () => SimpleStorage.Instance.Delete(key));

    public bool IsSaved(string key) => !Changes.Waits(key);

    /// <summary>
    /// No record gets ahead of the profile on the disk. Otherwise a game that ends in between could have noted a reward whose chips were
    /// never saved, or counted a stake that comes back. The settings say nothing about chips, and wait for nothing.
    /// </summary>
    internal static void Write(string key, Action write, bool isProgress = true) =>
        Changes.Save(key, write, isProgress, after: key is PlayerProfile.ProfileKey or GameSettings.GameSettingsKey ? null : PlayerProfile.ProfileKey);

    readonly record struct Saved<T>([property: JsonProperty("value", Required = Required.Always)] T? Value);
}
