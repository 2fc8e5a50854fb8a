using Engine;

namespace Platform;

/// <summary>Stands in for crash reporting. It only keeps the facts that would go with a report, for testers to see.</summary>
public static class Crashlytics
{
    static readonly PerGame<Dictionary<string, string>> keys = new(() => []);

    public static IReadOnlyDictionary<string, string> CustomKeys => keys.Value;

    public static void SetCustomKey(string key, string value) => keys.Value[key] = value;
}
