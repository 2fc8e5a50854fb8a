using Newtonsoft.Json.Linq;

namespace Tests.Play;

/// <summary>A value of the packaged configuration, and what a server sends in its place by mistake.</summary>
/// <param name="Path">Its parts, with '/' between them; '*' stands for every entry of a list, and '+' for one more.</param>
sealed record Slip(string Path, string Json)
{
    static readonly string[] Mistakes = ["null", "'odd'", "[]", "{}", "0", "-1", "2000000000", "1e30"];

    /// <summary>Each value in turn with each mistake.</summary>
    public static IEnumerable<Slip> All =>
        from path in Packaged.Properties().SelectMany(static value => PathsFrom(value.Name, value.Value))
        from json in Mistakes
        select new Slip(path, json);

    /// <summary>A server may want the game to ask for no consent.</summary>
    public bool MayEndQuestions => Path.StartsWith("popups", StringComparison.Ordinal) && !Path.EndsWith('+');

    static JObject Packaged => JObject.Parse(File.ReadAllText(System.IO.Path.Combine(AppContext.BaseDirectory, "resources", "RemoteConfig.json")));

    /// <summary>The whole top-level value with the mistake in it.</summary>
    public JProperty Published()
    {
        var (settings, parts) = (Packaged, Path.Split('/'));
        IEnumerable<JToken> places = [settings];
        foreach (var part in parts[..^1]) places = [.. part == "*" ? places.Children() : places.Select(place => place[part]!)];
        foreach (var place in places)
        {
            if (parts[^1] == "+") ((JArray)place).AddFirst(JToken.Parse(Json));
            else place[parts[^1]] = JToken.Parse(Json);
        }

        return settings.Property(parts[0])!;
    }

    static IEnumerable<string> PathsFrom(string path, JToken value) => value switch
    {
        JObject record => [path, .. record.Properties().SelectMany(member => PathsFrom($"{path}/{member.Name}", member.Value))],
        JArray { Count: > 0 } list => [path, $"{path}/+", .. PathsFrom($"{path}/*", list[0]).Skip(1)],
        _ => [path],
    };
}
