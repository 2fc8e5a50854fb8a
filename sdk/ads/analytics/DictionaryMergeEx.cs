namespace Kestrune.Ads;

/// <summary>Merges one payload into another.</summary>
static class DictionaryMergeEx
{
    /// <summary>Changes <paramref name="to"/> and returns it; a new map when that is null.</summary>
    public static Dictionary<string, object?> Merge(this Dictionary<string, object?>? to, Dictionary<string, object?>? from)
    {
        to ??= [];
        foreach (var (key, value) in from ?? []) to[key] = value;
        return to;
    }
}
