using System.Net;
using Backend;
using Engine;

/// <summary>The game server of a plain start. Whoever names another one by launch argument gets that.</summary>
sealed class ServerHost : IDisposable
{
    readonly ServerPort? port;

    public ServerHost(GameFolders folders, string[] arguments)
    {
        Arguments = arguments;
        if (arguments.Contains("--gsurl") || arguments.Contains("--server_env")) return;
        try
        {
            var server = Start(Path.Combine(Path.GetDirectoryName(folders.SettingsFile)!, "server.json"));
            if (arguments.Contains(LaunchOptions.Debug)) server.InitCalls.SwitchDebugModeOn();
            if (arguments.Contains(LaunchOptions.AdsExample)) server.InitCalls.PublishAdsExample();
            port = ServerPort.Open(server);
            Arguments = [.. arguments, "--gsurl", port.Address, Platform.OwnServer.Host.Argument, port.Address];
        }
        catch (HttpListenerException error)
        {
            Console.Error.WriteLine($"There is no game server in this game: {error.Message}");
        }
    }

    /// <summary>The launch arguments, with the address of this server.</summary>
    public string[] Arguments { get; }

    public void Dispose() => port?.Dispose();

    static LocalServer Start(string file)
    {
        try
        {
            return new LocalServer(file);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"The game's server keeps nothing this time: {error.Message}");
            return new LocalServer();
        }
    }
}
