using Newtonsoft.Json.Linq;

namespace KestRune.Rewards;

/// <summary>Reads typed values from a map that came as JSON.</summary>
static class JsonValues
{
    /// <summary>The value of that name as the type asked for, or the type's default when it is missing or does not fit.</summary>
    public static T? Get<T>(Dictionary<string, object?>? values, string key)
    {
        if (values?.GetValueOrDefault(key) is not { } value) return default;
        try
        {
            return (value as JToken ?? JToken.FromObject(value)).ToObject<T>();
        }
        catch (Exception)
        {
            return default;
        }
    }
}
