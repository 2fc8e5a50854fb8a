/*
 * Reads the battery's charge and charging state from the small text files that Linux keeps in a
 * folder for each power supply. Find picks the first fitting folder by ordinal name, and both
 * questions then read one file in it through Read. A missing folder or an unreadable file becomes
 * null there, which ends as -1 or Unknown.
 */
using System.Globalization;
using Engine;

namespace Platform;

/// <summary>The machine's battery, as Linux tells of it. Elsewhere, and without one, nothing is known.</summary>
public static class Battery
{
    public static readonly Answer<string> Supplies =
        new("power_supplies", "the folder in which the system lists its batteries; that of Linux", () => "/sys/class/power_supply");

    public static readonly Answer<float> Level = new("battery_level", "the charge from 0 to 1, or -1; the battery's", AskLevel);

    public static readonly Answer<BatteryStatus> Status =
        new("battery_status", "Unknown, Charging, Discharging, NotCharging or Full; the battery's", AskStatus);

    static readonly PerGame<string?> folder = new(Find);

    /// <summary>
    /// A file with "87" gives 0.87; null or text that is no whole number fails to parse and gives
    /// -1.
    /// </summary>
    static float AskLevel() =>
        int.TryParse(Read(folder.Value, "capacity"), CultureInfo.InvariantCulture, out var percent) ? percent / 100f : -1;

    static BatteryStatus AskStatus() => Read(folder.Value, "status") switch
    {
        "Charging" => BatteryStatus.Charging,
        "Discharging" => BatteryStatus.Discharging,
        "Not charging" => BatteryStatus.NotCharging,
        "Full" => BatteryStatus.Full,
        _ => BatteryStatus.Unknown,
    };

    // The battery of a mouse is listed too, with the scope of a device.
    static string? Find() => Directory.Exists(Supplies.Value)
        ? Directory.GetDirectories(Supplies.Value, "*", new EnumerationOptions()).Order(StringComparer.Ordinal)
            .FirstOrDefault(static supply => Read(supply, "type") == "Battery" && Read(supply, "scope") != "Device")
        : null;

    static string? Read(string? supply, string fact)
    {
        if (supply == null) return null;
        try
        {
            // The kernel ends these files with a line break, and the callers compare whole
            // strings, so untrimmed text would match nothing.
            return File.ReadAllText(Path.Combine(supply, fact)).Trim();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }
}
