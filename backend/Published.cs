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
        using var reader = new StreamReader(typeof(Published).Assembly.GetManifestResourceStream(name)!);
        return reader.ReadToEnd();
    }
}
