namespace Kestrune.Ads;

/// <summary>Puts one payload over another.</summary>
static class DictionaryMergeEx
{
    /// <summary>Changes <paramref name="to"/> and gives it back; a new map stands in when there is none.</summary>
    public static Dictionary<string, object?> Merge(this Dictionary<string, object?>? to, Dictionary<string, object?>? from)
    {
        to ??= [];
        foreach (var (key, value) in from ?? []) to[key] = value;
        return to;
    }
}
