namespace Engine;

/// <summary>The folders in which this system expects a game to keep its files. A launch argument moves them all into one folder.</summary>
public sealed record GameFolders(string Data, string SettingsFile)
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
        if (OperatingSystem.IsWindows() || OperatingSystem.IsMacOS()) return Below(Path.Combine(local, game));
        return new(Path.Combine(local, game, "data"), Path.Combine(Known(Environment.SpecialFolder.ApplicationData), game, SettingsName));
    }

    static GameFolders Below(string folder) => new(Path.Combine(folder, "data"), Path.Combine(folder, SettingsName));

    // A first start on a fresh account finds none of these folders yet.
    static string Known(Environment.SpecialFolder folder) => Environment.GetFolderPath(folder, Environment.SpecialFolderOption.DoNotVerify);
}
