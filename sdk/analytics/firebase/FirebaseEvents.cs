using Platform;

namespace KestRune.Analytics;

/// <summary>Cuts the events of both pipelines to what Firebase takes.</summary>
static class FirebaseEvents
{
    const int EventNameMaxLength = 40;

    /// <param name="allowlist">It holds the names as the game knows them. Without one everything is allowed.</param>
    public static void LogIfAllowed(string name, FirebaseParameter[] parameters, HashSet<string>? allowlist, Kestrune.Logging.ILogger logger)
    {
        if (allowlist != null && !allowlist.Contains(name)) return;
        logger.Verbose?.Log($"Logging Firebase event: {name}");
        FirebaseAnalytics.LogEvent(AdaptEventName(name), parameters);
    }

    /// <summary>Values of a kind that Firebase does not know are left out.</summary>
    public static FirebaseParameter[] ParametersOf(Dictionary<string, object?>? payload)
    {
        if (payload == null) return [];
        var parameters = new List<FirebaseParameter>(payload.Count);
        foreach (var (key, value) in payload)
        {
            if (ConvertToFirebaseParameter(key, value) is { } parameter) parameters.Add(parameter);
        }

        return [.. parameters];
    }

    static FirebaseParameter? ConvertToFirebaseParameter(string key, object? value) => value switch
    {
        string text => new(key, text),
        bool flag => new(key, flag.ToString()),
        short or ushort or int or uint or long => new(key, Convert.ToInt64(value)),
        ulong or float or double => new(key, Convert.ToDouble(value)),
        _ => null,
    };

    static string AdaptEventName(string name) =>
        name[..Math.Min(name.Length, EventNameMaxLength)].Replace(' ', '_').Replace('-', '_').Replace('[', '_').Replace(']', '_');
}
