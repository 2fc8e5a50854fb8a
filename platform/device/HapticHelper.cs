using Engine;

namespace Platform;

/// <summary>Stands in for the vibrator. A desktop has none; when a tester switches it on, it records what would have been felt.</summary>
public static class HapticHelper
{
    public static readonly Answer<bool> HasVibrator = new("vibrator", "the device can vibrate; it cannot", () => false);

    public static readonly Answer<bool> HasAmplitudeControl = new("vibrator_amplitude", "it can vibrate more or less; only on and off", () => false);

    public static readonly Answer<string> Manufacturer = new("manufacturer", "the maker of the device; Desktop", () => "Desktop");

    static readonly PerGame<List<string>> shapes = new(() => []);
    static readonly PerGame<RecentCalls<string>> calls = new(() => new());

    /// <summary>Such as "system 2", "stop", or the timings and amplitudes of a shape: "100 50 100 / 255 0 255".</summary>
    public static IReadOnlyCollection<string> Calls => calls.Value;

    public static int RegisterShape(long[] timings, int[] amplitudes)
    {
        shapes.Value.Add(Describe(timings, amplitudes));
        return shapes.Value.Count - 1;
    }

    public static void Trigger(int hapticType) => calls.Value.Add($"system {hapticType}");

    public static void TriggerShape(int id)
    {
        if (shapes.Value.ElementAtOrDefault(id) is { } shape) calls.Value.Add(shape);
    }

    public static void TriggerRaw(long[] timings, int[] amplitudes) => calls.Value.Add(Describe(timings, amplitudes));

    public static void StopVibrating() => calls.Value.Add("stop");

    static string Describe(long[] timings, int[] amplitudes) =>
        string.Join(' ', timings) + (amplitudes.Length == 0 ? "" : $" / {string.Join(' ', amplitudes)}");
}
