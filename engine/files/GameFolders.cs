namespace Engine;

/// <summary>Where this system wants a game to keep its things. The launch argument moves them all into one folder.</summary>
public sealed record GameFolders(string Data, string SettingsFile, string Cache)
{
    public const string Argument = "--data";

    const string SettingsName = "settings.json";

    public static GameFolders Find(string game, IReadOnlyList<string> arguments)
    {
        var place = arguments.ToList().IndexOf(Argument) + 1;
        if (place > 0)
        {
            if (place == arguments.Count) throw new ArgumentException($"Name a folder after {Argument}.");
            return Below(Path.GetFullPath(arguments[place]));
        }

        var local = Known(Environment.SpecialFolder.LocalApplicationData);
        if (OperatingSystem.IsWindows()) return Below(Path.Combine(local, game));

        var home = Known(Environment.SpecialFolder.UserProfile);
        if (OperatingSystem.IsMacOS())
        {
            return Below(Path.Combine(local, game)) with { Cache = Path.Combine(home, "Library", "Caches", game) };
        }

        var cache = Environment.GetEnvironmentVariable("XDG_CACHE_HOME");
        return new GameFolders(
            Path.Combine(local, game, "data"),
            Path.Combine(Known(Environment.SpecialFolder.ApplicationData), game, SettingsName),
            Path.Combine(Path.IsPathRooted(cache) ? cache : Path.Combine(home, ".cache"), game));
    }

    static GameFolders Below(string folder) =>
        new(Path.Combine(folder, "data"), Path.Combine(folder, SettingsName), Path.Combine(folder, "cache"));

    // A first start on a fresh account finds none of these folders yet.
    static string Known(Environment.SpecialFolder folder) => Environment.GetFolderPath(folder, Environment.SpecialFolderOption.DoNotVerify);
}
