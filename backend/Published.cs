using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>The content of the folder "published", which comes with the program.</summary>
static class Published
{
    public static IEnumerable<(string Name, string Json)> Configs =>
        In("configs/").Select(path => (Path.GetFileNameWithoutExtension(path), Json<JToken>(path).ToString()));

    /// <summary>The paths of the files in a folder and below it.</summary>
    public static IEnumerable<string> In(string folder) =>
        from name in typeof(Published).Assembly.GetManifestResourceNames()
        let path = name.Replace('\\', '/')
        where path.StartsWith(folder, StringComparison.Ordinal)
        select path;

    /// <exception cref="InvalidDataException">The file does not hold what it should, perhaps since somebody has changed it.</exception>
    public static T Json<T>(string name)
    {
        try
        {
            // Without settings a comment at the top would be taken for the whole file.
            return JToken.Parse(Text(name), new JsonLoadSettings()).ToObject<T>() ?? throw new JsonException("There is nothing.");
        }
        catch (JsonException error)
        {
            throw new InvalidDataException($"backend/published/{name} cannot be read: {error.Message}");
        }
    }

    public static string Text(string name)
    {
        using var reader = new StreamReader(Open(name));
        return reader.ReadToEnd();
    }

    public static byte[] Bytes(string name)
    {
        using var reader = new BinaryReader(Open(name));
        return reader.ReadBytes((int)reader.BaseStream.Length);
    }

    // A build on Windows names what lies in a folder with a backslash.
    static Stream Open(string name) =>
        typeof(Published).Assembly.GetManifestResourceStream(name) ?? typeof(Published).Assembly.GetManifestResourceStream(name.Replace('/', '\\'))!;
}
