using System.Net;
using Backend;
using Engine;

/// <summary>Starts the game's own server, unless a launch argument names another one.</summary>
sealed class ServerHost : IDisposable
{
    readonly ServerPort? port;
    readonly Task<LocalServer>? starting;

    public ServerHost(GameFolders folders, string[] arguments)
    {
        Arguments = arguments;
        if (arguments.Contains("--gsurl") || arguments.Contains("--server_env")) return;
        try
        {
            // The game needs only the address to begin with.
            starting = Task.Run(() => Start(folders, arguments));
            port = ServerPort.Open(starting);
            Arguments = [.. arguments, "--gsurl", port.Address, Platform.OwnServer.Host.Argument, port.Address];
        }
        catch (HttpListenerException error)
        {
            Console.Error.WriteLine($"There is no game server in this game: {error.Message}");
        }
    }

    /// <summary>The launch arguments, with the address of this server.</summary>
    public string[] Arguments { get; }

    /// <summary>Rethrows the error if the server could not start.</summary>
    public void WaitUntilStarted() => starting?.GetAwaiter().GetResult();

    public void Dispose() => port?.Dispose();

    static LocalServer Start(GameFolders folders, string[] arguments)
    {
        var server = Read(Path.Combine(Path.GetDirectoryName(folders.SettingsFile)!, "server.json"));
        if (arguments.Contains(LaunchOptions.Debug)) server.InitCalls.SwitchDebugModeOn();
        if (arguments.Contains(LaunchOptions.AdsExample)) server.InitCalls.PublishAdsExample();
        return server;
    }

    static LocalServer Read(string file)
    {
        try
        {
            return new LocalServer(file, warn: Console.Error.WriteLine);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"The game's server keeps nothing this time: {error.Message}");
            return new LocalServer();
        }
    }
}
