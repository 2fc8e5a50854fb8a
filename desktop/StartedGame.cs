using Blackjack;
using Engine;

/// <summary>The game, ready for its first frame, with its server.</summary>
sealed class StartedGame : IDisposable
{
    readonly ServerHost server;

    /// <param name="address">The link that the program was started for, or nothing.</param>
    public StartedGame(GameFolders folders, string[] arguments, string address, ISoundDevice sound)
    {
        server = new ServerHost(folders, arguments);
        Game = new RunningGame(new GameSetup
        {
            ResourceFolder = Path.Combine(AppContext.BaseDirectory, "resources"),
            DataFolder = folders.Data,
            SettingsFile = folders.SettingsFile,
            Arguments = server.Arguments,
            LaunchAddress = address,
            Graphics = new WindowToCome(),
            SoundDevice = sound,
        });
        Game.Journal.Written += line => Console.Error.WriteLine(line);

        // Of a failed task that nobody waits for, the system tells when it clears it away.
        TaskScheduler.UnobservedTaskException += (_, lost) => Game.Journal.Exception(lost.Exception.InnerException!);
        Inbox = new AddressInbox(Game);
        GameStart.Begin(Game);
        server.WaitUntilStarted();
    }

    public RunningGame Game { get; }

    public AddressInbox Inbox { get; }

    public void Dispose()
    {
        Inbox.Dispose();
        Game.Dispose();
        server.Dispose();
    }
}
