using Blackjack;
using Blackjack.Look;
using Engine;

try
{
    return Play();
}
catch (Exception error) when (error is GameAlreadyRunningException or ScriptException or ArgumentException
    or IOException or InvalidDataException or UnauthorizedAccessException)
{
    Console.Error.WriteLine(error.Message);
    return 1;
}

int Play()
{
    if (args.Contains("--help"))
    {
        Console.WriteLine(args.Contains("testers") ? Help.ForTesters : Help.ForPlayers);
        return 0;
    }

    // What is wrong with the arguments is said before a window opens.
    LaunchOptions.Check(args);
    var folders = GameFolders.Find("Blackjack", args);
    var script = ReadScript();
    var address = args is [var first, ..] && !first.StartsWith("--", StringComparison.Ordinal) ? first : "";
    if (address != "" && AddressInbox.HandOver(folders.Data, address)) return 0;

    // This comes first because it loads the painting library, which could not be loaded while the graphics driver is loading.
    var icon = GameIcon.Make();
    Task.Run(icon.Prepare);

    new Rehearsal().Begin();

    // Both take a while, and neither needs the other.
    var startingServer = Task.Run(() => new ServerHost(folders, args));
    using var window = new WindowHost("Blackjack", new(1280, 800), fitted: true);
    window.Graphics.Fill(window.Size, SplashArt.Cloth());
    if (!OperatingSystem.IsMacOS()) window.ShowIcon(icon);
    using var sound = new RaylibSound();
    using var server = startingServer.GetAwaiter().GetResult();
    using var game = new RunningGame(new GameSetup
    {
        ResourceFolder = Path.Combine(AppContext.BaseDirectory, "resources"),
        DataFolder = folders.Data,
        SettingsFile = folders.SettingsFile,
        Arguments = server.Arguments,
        LaunchAddress = address,
        Graphics = window.Graphics,
        SoundDevice = sound,
    });
    game.Journal.Written += line => Console.Error.WriteLine(line);

    // A failed task that nobody awaits is only noticed when the garbage collector removes it.
    TaskScheduler.UnobservedTaskException += (_, lost) => game.Journal.Exception(lost.Exception.InnerException!);
    using var inbox = new AddressInbox(game);
    window.IsWanted = inbox.TakeKnock;
    GameStart.Begin(game);
    server.WaitUntilStarted();

    if (script == null)
    {
        window.Run(game);
        return 0;
    }

    if (window.Play(game, script) is not { } failure) return 0;
    Console.Error.WriteLine(failure);
    return 1;
}

Script? ReadScript()
{
    var place = Array.IndexOf(args, LaunchOptions.Script) + 1;
    if (place == 0) return null;
    if (place == args.Length) throw new ArgumentException($"Name a file after {LaunchOptions.Script}.");
    return Script.Parse(File.ReadAllText(args[place]));
}
