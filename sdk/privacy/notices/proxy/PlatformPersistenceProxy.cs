/*
 * Stores the handled ids as JSON under one settings key and caches the state after the first load.
 * Load hands out the cached object itself, so a change to it shows in later loads even before Save
 * writes it.
 */
using Engine;
using KestRune;
using Kestrune.Logging;
using Newtonsoft.Json;

namespace Kestrune.Notices;

/// <summary>Keeps the handled notices in a stored setting.</summary>
public sealed class PlatformPersistenceProxy : IPersistenceProxy
{
    const string Key = NoticesConstants.HandledStatePrefsKey;

    NoticesHandledState? kept;

    static StoredSettings Settings => RunningGame.Current.Settings;

    public NoticesHandledState Load() => kept ??= Read() ?? new();

    public void Save(NoticesHandledState state)
    {
        kept = state;
        Settings.SetText(Key, JSON.Serialize(state));
        Settings.Save();
    }

    static NoticesHandledState? Read()
    {
        try
        {
            return JSON.Deserialize<NoticesHandledState>(Settings.GetText(Key));
        }
        catch (JsonException error)
        {
            Log.Warning($"[Notices] Failed to deserialize handled state, resetting to default: {error.Message}");
            // Dropping the unreadable text loses the handled ids, so those notices become pending
            // again.
            Settings.Delete(Key);
            return null;
        }
    }
}
