using System.Globalization;
using Backend;
using Blackjack;
using Blackjack.DailyChallenges;
using Engine;
using KestRune;
using Newtonsoft.Json.Linq;
using Platform;
using Tests.Challenges;
using Tests.Quests;
using Xunit;

namespace Tests.Window;

/// <summary>
/// A newcomer's first evening, through everything that the game has, in a real window. The clock is stepped, so that a busy machine
/// changes nothing but how long it takes.
/// </summary>
sealed class Journey
{
    public const string Command = "journey";

    /// <summary>The final balance: the start, four bets won, four levels with one doubled, a pack, the challenge, a quest and a gift.</summary>
    public const long Chips = 2500 + (4 * 25) + (5 * LevelReward) + 25_000 + 1500 + Missions.Prize + 500;

    const long LevelReward = 200;
    const string FourWins = "10,9,K,8,10,9,K,8,10,9,K,8,10,9,K,8";

    readonly WindowHost window;
    readonly RunningGame game;

    Journey(WindowHost window, RunningGame game) => (this.window, this.game) = (window, game);

    /// <summary>Another calendar, a comma in decimals, a minus sign that isn't a hyphen, and an "i" whose capital isn't "I".</summary>
    static CultureInfo Abroad => new("tr-IR") { NumberFormat = { NegativeSign = "\u2212" } };

    static BlackjackApplication Root => BlackjackApplication.Instance;

    /// <summary>Leaves in the folder what the program would, and says nothing unless something is wrong.</summary>
    public static int Play(string folder)
    {
        CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = Abroad;
        var folders = GameFolders.Find("Blackjack", [GameFolders.Argument, folder]);
        var server = new LocalServer(Path.Combine(folder, "server.json"), new GameTimeProvider());
        using var window = new WindowHost("Blackjack", new(960, 600)) { FullSpeed = true };
        using var started = HeadlessGame.Start(setup => setup with
        {
            DataFolder = folders.Data,
            SettingsFile = folders.SettingsFile,
            Arguments = [.. ServedGame.OwnServerArguments, "--cards", FourWins],
            WebHandler = new ServerInProcess(server),
            Graphics = new SomeFrames(window.Graphics),
        });
        started.Game.Journal.Written += static line =>
        {
            if (line.Kind >= JournalKind.Error) Console.Error.WriteLine(line);
        };
        Shorten(server);
        GameStart.Begin(started.Game);
        new Journey(window, started.Game).Travel();
        return 0;
    }

    /// <summary>Each round brings a level, so that one evening is enough.</summary>
    static void Shorten(LocalServer server)
    {
        var levels = Enumerable.Range(1, 6).Select(static number => new { number, xp = 100, reward = LevelReward, target_balance = 2500 });
        server.InitCalls.ForEverybody["settings"]!["levels"] = JArray.FromObject(levels);
        server.Configs.Publish("missions", Missions.Allocation(0, 3600, Missions.Of("win_dc", 1)));
    }

    void Travel()
    {
        Do("tap Chip_25", "tap Deal", "tap Stand", "tap DoubleChips", "tap AdContinue");
        for (var level = 3; level <= 5; level++) Do("wait 5", "tap Deal", "tap Stand", "wait 3", "tap Claim");
        Do("wait 3", "tap Table_Library", "wait 3");
        Assert.Equal("Library", Root.TableConfig!.TableId);

        Do("tap Settings", "tap Languages", "tap German", "tap Back", "tap Close");
        Do("tap AddCoins", "tap Buy2", "tap StoreBuy", "wait 3");
        WinTheChallenge();
        Do("tap Quests", "wait 6", "tap Close");

        NotificationPermission.IsGiven = true;
        NotificationManager.Instance.Arrive("""{"notification_id":1,"title":"A gift","data":{"a":{"Free_Chips":"small"}}}""");
        Do("tap Notification", "tap Collect");

        Do("tap Settings", "tap HelpCenter", "tap HelpRound", "tap Back", "wait 1", "key Escape", "wait 1", "tap Close");
        Assert.Equal(Chips, Root.PlayerProfile.Credit);

        // Events are sent in batches.
        Do("wait 20");
    }

    void WinTheChallenge()
    {
        Do("tap DailyChallenge", "tap GotIt", "tap Play");
        for (var round = 0; round < 5; round++)
        {
            for (var waited = 0; waited < 40 && game.Canvases.FindControl("Stand") == null; waited++) Do("wait 0.5");
            Do($"tap {ChallengePlayer.RightAnswer(game)}", "wait 1");
        }

        Do("tap Claim", "tap CloseCalendar");
        var (challenges, today) = (Root.DailyChallengeManager, DailyChallengeManager.Today);
        Assert.True(challenges.DailyChallengesProgress.IsDayPassed(today));

        // A day that the bank doesn't find, because its date is written in another calendar, would get a new one each time.
        Assert.Equal(challenges.GetDailyChallengeData(today).Id, challenges.GetDailyChallengeData(today).Id);
    }

    void Do(params string[] steps)
    {
        var script = string.Join('\n', steps);
        if (window.Play(game, Script.Parse(script)) is { } failure)
        {
            var screens = BlackjackApplication.Navigation.Stack.Select(static screen => screen.Name);
            throw new ScriptException($"{failure} Open: {string.Join(' ', screens)}. The steps: {string.Join(", ", steps)}");
        }

        game.WantsToQuit = false;
    }

    /// <summary>Draws a few pictures for each second of the game: all sixty would take a processor many minutes.</summary>
    sealed class SomeFrames(IGraphics all) : IGraphics
    {
        public void Draw(RunningGame game)
        {
            if (game.Clock.Frame % 20 == 0) all.Draw(game);
        }

        public void Expect(IEnumerable<Texture> pictures) => all.Expect(pictures);
    }
}
