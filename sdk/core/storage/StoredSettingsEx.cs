/*
 * Keeps booleans as integers, and dates, decimals and objects as text, in the running game's
 * settings, and moves values from one key to another. Dates and decimals are written and read with
 * the invariant culture, so the device's language does not change their meaning. On unreadable
 * text GetDateTime and GetObject return the default, while GetDecimal throws.
 */
using System.Globalization;
using Engine;
using Kestrune.Logging;

namespace KestRune;

/// <summary>Stored settings of the kinds that the engine's store lacks.</summary>
public static class StoredSettingsEx
{
    static StoredSettings Settings => RunningGame.Current.Settings;

    public static void SetBool(string key, bool value) => Settings.SetInt(key, value ? 1 : 0);

    /// <summary>
    /// Only a stored 1 is true: a stored 2 reads as false even when the default is true.
    /// </summary>
    public static bool GetBool(string key, bool defaultValue) => Settings.GetInt(key, defaultValue ? 1 : 0) == 1;

    public static void SetDateTime(string key, DateTime value) =>
        Settings.SetText(key, value.ToUniversalTime().ToString("O", CultureInfo.InvariantCulture));

    /// <summary>
    /// The stored text ends in Z, which RoundtripKind reads as UTC, so the conversion leaves it
    /// unchanged. The default is returned as given, without conversion.
    /// </summary>
    public static DateTime GetDateTime(string key, DateTime defaultValue) =>
        DateTime.TryParseExact(Settings.GetText(key), "O", CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind, out var value)
            ? value.ToUniversalTime()
            : defaultValue;

    public static void SetDecimal(string key, decimal value) => Settings.SetText(key, value.ToString(CultureInfo.InvariantCulture));

    /// <exception cref="FormatException">The stored text is no number.</exception>
    public static decimal GetDecimal(string key, string defaultValue) =>
        decimal.Parse(Settings.GetText(key, defaultValue), NumberStyles.Number, CultureInfo.InvariantCulture);

    public static void SetObject(string key, object? obj) => Settings.SetText(key, JSON.Serialize(obj));

    public static T GetObject<T>(string key, T defaultObj)
    {
        // A missing key is an ordinary case and must not reach the error log below.
        if (!Settings.Has(key)) return defaultObj;
        try
        {
            return JSON.Deserialize<T>(Settings.GetText(key))!;
        }
        catch (Exception error)
        {
            Log.Error($"[RORIDU] Failed to deserialize the json stored under \"{key}\"");
            RunningGame.Current.Journal.Exception(error);
            return defaultObj;
        }
    }

    public static void RenameStringKey(string oldKey, string newKey) =>
        Rename(oldKey, newKey, () => Settings.SetText(newKey, Settings.GetText(oldKey)));

    public static void RenameIntKey(string oldKey, string newKey) =>
        Rename(oldKey, newKey, () => Settings.SetInt(newKey, Settings.GetInt(oldKey)));

    public static void RenameFloatKey(string oldKey, string newKey) =>
        Rename(oldKey, newKey, () => Settings.SetFloat(newKey, Settings.GetFloat(oldKey)));

    /// <summary>
    /// A value already under the new key wins over the old one. The old key is deleted either way,
    /// so running the same rename again changes nothing.
    /// </summary>
    static void Rename(string oldKey, string newKey, Action copy)
    {
        if (Settings.Has(oldKey) && !Settings.Has(newKey)) copy();
        Settings.Delete(oldKey);
    }
}
