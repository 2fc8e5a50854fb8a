using Engine;

namespace Platform;

/// <summary>Would send crashes to the people who mend them. Here it only keeps the facts that would go along, for testers to see.</summary>
public static class Crashlytics
{
    static readonly PerGame<Dictionary<string, string>> keys = new(() => []);

    public static IReadOnlyDictionary<string, string> CustomKeys => keys.Value;

    public static void SetCustomKey(string key, string value) => keys.Value[key] = value;
}
