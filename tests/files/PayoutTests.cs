/*
 * Plays each way of getting chips again and again, each time with another trouble on the disk, and
 * counts the chips after the next start. Each way has an approach that plays up to the payout and
 * begins the trial, and taps that collect the chips. A run without trouble lists the saves; the
 * following runs are killed before each of them, have one file refuse writes, or quit before the
 * taps. What was gained and what can still be earned must add up to the chips of the way.
 */
using Blackjack;
using Engine;
using Kestrune.PushNotifications;
using Newtonsoft.Json.Linq;
using Platform;
using Tests.Challenges;
using Tests.Quests;
using Tests.Screens;
using Xunit;
using static Tests.House.HouseGuest;

namespace Tests.Files;

/// <summary>However chips arrive and whatever becomes of the saves, the next start has them once, or they can still be earned.</summary>
public sealed class PayoutTests
{
    const string Gift = """{"notification_id":7,"data":{"a":{"Free_Chips":"small"}}}""";

    /// <summary>
    /// Without a last argument nothing may be missing. For the win, 100 may be missing only if
    /// PlayerData.json was not saved after the trial began; once it was, the chips must be there.
    /// </summary>
    static readonly Dictionary<string, Way> Ways = new()
    {
        ["a win with two hands"] = new(100, WinBothHands, ["Stand"], trial => trial.Saves.Contains("PlayerData.json") ? 0 : 100),
        ["a level"] = new(1400, ReachLevel, ["Claim"], _ => Profile.Level == 7 ? 0 : 1400),
        ["a doubled level"] = new(1400, DoubleLevel, ["AdContinue"]),
        ["a level whose celebration is cut short"] = new(1400, LeaveDuringCelebration, []),
        ["two quests"] = new(300, CompleteQuests, ["Quests"], _ => Missions.Manager.Quests.Count(quest => !quest.State.Collected) * 150),
        ["an expiry"] = new(300, LetQuestsExpire, []),
        ["a challenge"] = new(1500, WinChallenge, ["Claim"], _ => ChallengePlayer.Progress.IsDayPassed(ChallengePlayer.Today) ? 0 : 1500),
        ["a doubled challenge"] = new(1500, DoubleChallenge, ["AdContinue"]),
        ["a purchase"] = new(10_000, OrderPack, ["StoreBuy"], trial => trial.Game.Server.Players.All[0].Rewards.Count == 0 ? 10_000 : 0),
        ["a server's gift"] = new(700, GetServersGift, ["Collect"], trial => trial.Game.CanTap("Collect") ? 700 : 0),
        ["two messages' gifts"] = new(1000, OpenMessages, ["Collect", "Collect"]),
        ["a gift that starts the game"] = new(500, StartByMessage, ["Collect"], MessageStillUnopened),
        ["the shop's video"] = new(1000, trial => WatchVideo(trial, "tap Watch"), ["AdContinue"]),
        ["a pack in a sale, for a video"] = new(15_000, WatchForPack, ["AdContinue"]),
        ["the video for more chips"] = new(1000, trial => WatchVideo(trial, "tap Close", "tap AdChips"), ["AdContinue"]),
        ["a video from outside the mediation"] = new(1000, WatchNetworksVideo, ["AdContinue"]),
        ["the free chips"] = new(500, AskForFreeChips, ["FreeChips"], FreeChipsOnOffer),
    };

    /// <summary>
    /// Only the names are handed to the test runner, so each way is a test case of its own and is
    /// looked up again by its name.
    /// </summary>
    public static TheoryData<string> Names => [.. Ways.Keys];

    [Theory]
    [MemberData(nameof(Names))]
    public void Chips_arrive_once_whichever_save_is_the_last_or_fails(string name)
    {
        var (way, faults) = (Ways[name], new List<string>());
        // Here inFull forbids missing chips, even where the way would allow them.
        var saves = Try("nothing goes wrong", new(), inFull: true);
        // Three saves give three runs, killed before save 1, 2 and 3. Kills are counted from 1 and
        // the list from 0.
        for (var save = 1; save <= saves.Count; save++) Try($"killed before save {save}, {saves[save - 1]}", new(killBeforeSave: save));
        // A refusing file refuses each of its saves, so one run for each name is enough.
        foreach (var file in saves.Distinct()) Try($"{file} refuses", new(refusing: file));
        Try("quit half-way", new(), quit: true);
        // Faults are collected so that one failure names all troubles of this way.
        Assert.True(faults.Count == 0, string.Join('\n', faults));

        List<string> Try(string trouble, PayoutTrial trial, bool inFull = false, bool quit = false)
        {
            using var _ = trial;
            way.Approach(trial);
            if (!quit) trial.Tap(way.Taps);
            // Copied before the restart, so what the old game saves while it ends adds no further
            // kill.
            List<string> saved = [.. trial.Saves];
            trial.StartAgain(quit);
            var (gained, missing) = (trial.Gained, way.MayLack?.Invoke(trial) ?? 0);
            // For two quests, 150 paid and one quest still open make 150 + 150 = 300. Had both
            // been paid with one still open, 300 + 150 = 450 would show a double payment.
            if (gained + missing != way.Chips || (inFull && missing != 0)) faults.Add($"{trouble}: {gained} paid, {missing} to earn");
            return saved;
        }
    }

    /// <summary>
    /// The gift may be missing only while the settings do not say that the message was opened. Once
    /// they do, it can't come again and must have been paid.
    /// </summary>
    static long MessageStillUnopened(PayoutTrial trial) =>
        trial.Gained == 0 && !RunningGame.Current.Settings.Has("Platform.OpenedByPush") ? 500 : 0;

    /// <summary>
    /// Both bets of 25 are paid before the count begins, so two won hands bring 2 x (25 + 25) =
    /// 100. The last Stand is left to the taps.
    /// </summary>
    static void WinBothHands(PayoutTrial trial)
    {
        trial.Game = new(arguments: ["--debug", "--cards", "9,10,9,7,10,10"]);
        trial.Game.Play("tap Chip_25", "tap Deal", "tap Split", "tap Stand", "wait 3");
        trial.Begin();
    }

    static void ReachLevel(PayoutTrial trial)
    {
        trial.Game = AtLevel(6);
        // One point short of the level, so that EarnXp crosses it only after the trouble has
        // begun.
        Profile.XP = Profile.LevelData!.XPPerLevel - 1;
        trial.Begin();
        Profile.EarnXp(5);
        GameHost.Current.ShowExperience();
    }

    static void DoubleLevel(PayoutTrial trial)
    {
        trial.Game = AtLevel(6);
        Profile.EarnXp(long.MaxValue);
        GameHost.Current.ShowExperience();
        Watch(trial, "tap DoubleChips");
    }

    static void LeaveDuringCelebration(PayoutTrial trial)
    {
        // Counting begins before the level is reached, the trouble only three seconds into the
        // celebration. No tap follows, so leaving for the table has to bring the chips by itself.
        trial.Game = AtLevel(6);
        trial.Count();
        Profile.EarnXp(long.MaxValue);
        GameHost.Current.ShowExperience();
        trial.Game.Run(seconds: 3);
        trial.Disturb();
        BlackjackApplication.Instance.GoToLastPlayedTable().Forget();
    }

    static void CompleteQuests(PayoutTrial trial)
    {
        trial.Game = Missions.GameWith(Missions.Of("split", 1), Missions.Of("double", 1));
        trial.Begin();
        foreach (var quest in Missions.Manager.Quests) quest.CompleteQuest();
    }

    static void LetQuestsExpire(PayoutTrial trial)
    {
        trial.Game = Missions.GameWith(Missions.Of("split", 1), Missions.Of("double", 1));
        // Completed but not collected: when the hour has passed, both rewards of 150 must arrive
        // without a tap.
        foreach (var quest in Missions.Manager.Quests) quest.CompleteQuest();
        trial.Game.Offer(Missions.Allocation(0, 9000, Missions.Of("insure", 1)));
        trial.Begin();
        trial.Game.Skip(TimeSpan.FromHours(1));
    }

    /// <summary>
    /// Stops after four answers, so that the caller decides whether the winning fifth falls before
    /// or after the start of the trial.
    /// </summary>
    static ChallengePlayer BeforeLastAnswer(PayoutTrial trial)
    {
        var player = new ChallengePlayer();
        trial.Game = player.Played;
        player.Enter();
        player.Do("tap Play");
        player.Answer(times: 4);
        return player;
    }

    static void WinChallenge(PayoutTrial trial)
    {
        var player = BeforeLastAnswer(trial);
        trial.Begin();
        player.Answer();
    }

    static void DoubleChallenge(PayoutTrial trial)
    {
        BeforeLastAnswer(trial).Answer();
        Watch(trial, "tap DoubleReward");
    }

    static void OrderPack(PayoutTrial trial)
    {
        trial.Game = new();
        trial.Game.Play("tap AddCoins", "tap Buy2");
        trial.Begin();
    }

    static void GetServersGift(PayoutTrial trial)
    {
        trial.Game = new();
        trial.Game.Server.Rewards.Grant(trial.Game.Server.Players.All[0], new("coins", 700));
        // The gift is granted on the server while the game runs, and the restart lets the game
        // learn of it. The trial has to begin after that, because Disturb watches only the game
        // that is running then.
        trial.Game.KillAndRestart();
        trial.Begin();
    }

    /// <summary>They wait for a move to end, so the trouble can begin when the game has heard of both.</summary>
    static void OpenMessages(PayoutTrial trial)
    {
        trial.Game = new();
        trial.Count();
        var root = BlackjackApplication.Instance;
        root.GoToLastPlayedTable().Forget();
        // The same message is opened twice, and each opening must pay its 500.
        NotificationData message = new("id", null, new Dictionary<string, object?> { ["Free_Chips"] = "small" });
        root.PushNotifications.OnPushNotificationOpened(message);
        root.PushNotifications.OnPushNotificationOpened(message);
        trial.Disturb();
    }

    /// <summary>
    /// The trial begins in prepare, before the new game has dealt with the message. Setting
    /// trial.Game there also keeps the game, whose constructor result is dropped.
    /// </summary>
    static void StartByMessage(PayoutTrial trial) => _ = new PlayedGame(prepare: game =>
    {
        trial.Game = game;
        NotificationManager.OpenedBy.Value = Gift;
        trial.Begin();
    });

    static void WatchVideo(PayoutTrial trial, params string[] fromTheShop)
    {
        trial.Game = new();
        Watch(trial, ["tap AddCoins", "wait 1", .. fromTheShop]);
    }

    static void WatchForPack(PayoutTrial trial)
    {
        trial.Game = new(prepare: static game =>
        {
            // Changed in prepare, so the game finds the sale in the catalog from its start.
            var pack = game.Server.LiveOps.Catalogs.OnOffer.SelectToken("catalogs[0].sections.general.items[0]")!;
            (pack["product_id"], pack["sale_type"], pack["sale"]) = ("101", "more_value", new JObject { ["percents"] = 150 });
        });
        Watch(trial, "tap AddCoins", "wait 1", "tap Watch");
    }

    static void WatchNetworksVideo(PayoutTrial trial)
    {
        trial.Game = new(arguments: [AdMarket.Max.Argument, "NoFill"], prepare: game => game.Server.InitCalls.PublishAdsExample());
        Watch(trial, "try AdClose", "tap AddCoins", "tap Watch");
    }

    /// <summary>The trouble begins when the video has said that its chips are earned.</summary>
    static void Watch(PayoutTrial trial, params string[] steps)
    {
        trial.Game.Play(steps);
        // Counted after the steps, so a level or challenge already won belongs to the chips
        // before. The doubled ways therefore expect only what the video adds, 1,400 or 1,500.
        trial.Count();
        trial.Game.Play("wait 6", "expect AdStatus Reward earned");
        trial.Disturb();
    }

    static void AskForFreeChips(PayoutTrial trial)
    {
        trial.Game = new(arguments: [AdMarket.Delay.Argument, "100000"]);
        trial.Game.Navigation.Push<AddCoinsScreen>();
        trial.Begin();
    }

    /// <summary>
    /// Run after the restart: it opens the screen anew, and a button that can be tapped means the
    /// 500 were not used up.
    /// </summary>
    static long FreeChipsOnOffer(PayoutTrial trial)
    {
        trial.Game.Navigation.Push<AddCoinsScreen>();
        trial.Game.Run(seconds: 1);
        return trial.Game.CanTap("FreeChips") ? 500 : 0;
    }

    /// <param name="Approach">Plays up to the payout, and begins the trial.</param>
    /// <param name="MayLack">After the next start: the chips that can still be earned, or of which no file could know.</param>
    sealed record Way(long Chips, Action<PayoutTrial> Approach, string[] Taps, Func<PayoutTrial, long>? MayLack = null);
}
