namespace Backend;

/// <summary>The content of the folder "published", which comes with the program.</summary>
static class Published
{
    const string ConfigFolder = "configs/";

    public static IEnumerable<(string Name, string Json)> Configs =>
        from name in typeof(Published).Assembly.GetManifestResourceNames()
        let path = name.Replace('\\', '/')
        where path.StartsWith(ConfigFolder, StringComparison.Ordinal)
        select (Path.GetFileNameWithoutExtension(path), Text(name));

    public static string Text(string name)
    {
        // A build on Windows names what lies in a folder with a backslash.
        var assembly = typeof(Published).Assembly;
        using var reader = new StreamReader((assembly.GetManifestResourceStream(name) ?? assembly.GetManifestResourceStream(name.Replace('/', '\\')))!);
        return reader.ReadToEnd();
    }
}
