/*
 * Checks how PlayerProfile keeps chips, experience, levels and resets, and how it brings them back
 * from storage. The constructor starts a headless game and sets the configuration that the
 * expected numbers come from. NewProfile stands for a start of the game: it builds a profile from
 * what is stored and makes it the host's current one. Tests about saving therefore call it again,
 * some after overwriting the profile's file, and look at the later profile. xUnit builds one
 * instance per case, so each has its own game, which Dispose ends.
 */
using Blackjack;
using Engine;
using KestRune;
using Xunit;

namespace Tests.App;

public sealed class PlayerProfileTests : IDisposable
{
    readonly HeadlessGame game = HeadlessGame.Start();
    readonly EventLog events = new();

    public PlayerProfileTests()
    {
        SceneObject.Create("Analytics", new BlackjackAnalytics());
        // Levels and tables are listed out of order, so a profile that went by position instead of
        // number or unlock_level would fail.
        SDKCore.RemoteConfig.SetLocalOverrides("""
            {
              "player_initial_balance": 2500,
              "levels": [{ "number": 3, "xp": 9000 }, { "number": 1, "xp": 1000 }, { "number": 2, "xp": 2000, "reward": 250 }],
              "table_configs": [
                { "type": "regular", "table_id": "Late", "unlock_level": 3 },
                { "type": "regular", "table_id": "First", "unlock_level": 1 },
                { "type": "regular", "table_id": "Second", "unlock_level": 2 }
              ]
            }
            """);
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_level_is_reached_told_and_rewarded_in_this_order()
    {
        var profile = NewProfile();
        var told = new List<string>();
        profile.LevelUp += level => told.Add($"level {level}, {profile.UnclaimedReward} chips");
        profile.TableUnlocked += table => told.Add(table.TableId);
        profile.XpUpdated += () => told.Add($"{profile.XP}");

        // EarnXp takes a stake, not experience: 100 brings 400 and 10 brings 200, so XP goes to
        // 400, then 600. IsLevelUp asks whether a stake would complete the level: 400 + 400 misses
        // the 1000 of level 1, 600 + 400 just meets it.
        profile.EarnXp(100);
        Assert.False(profile.IsLevelUp(100));
        profile.EarnXp(10);
        Assert.True(profile.IsLevelUp(100));
        profile.EarnXp(100_000);       // would be enough for two levels
        // The stake of 100,000 brings 3200, and 3800 would cover 1000 + 2000, yet one call gives
        // one level and drops the surplus. The reward is already waiting when LevelUp fires; the
        // table follows, and XpUpdated comes last.
        Assert.Equal(["400", "600", "level 2, 250 chips", "Second", "0"], told);
        Assert.Equal("Second", profile.LastUnlockedTable!.TableId);
        // The balance is still 2500 because the 250 wait in UnclaimedReward until they are
        // claimed.
        Assert.Equal("Level_Up level=2 balance=2500", events.Lines[^1]);

        // Level 3 is the last one configured, so no stake completes it and EarnXp raises none of
        // the three events.
        profile.Level = 3;
        told.Clear();
        Assert.False(profile.IsLevelUp(1_000_000_000));
        profile.EarnXp(1_000_000_000);
        Assert.Empty(told);
    }

    /// <summary>
    /// The expected values follow 100 * 2^log10(stake), rounded down: 50 gives 324.67 and so 324.
    /// Zero has no logarithm and must bring 0.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 100)]
    [InlineData(10, 200)]
    [InlineData(50, 324)]
    [InlineData(1000, 800)]
    [InlineData(1_000_000, 6400)]
    public void Ten_times_the_stake_brings_twice_the_experience(long stake, long xp) =>
        Assert.Equal(xp, PlayerProfile.GetXpGainFromBet(stake));

    [Fact]
    public void The_purse_neither_runs_over_nor_below_zero()
    {
        var profile = NewProfile();
        var updates = 0;
        profile.CreditUpdated += () => updates++;
        // These three calls are refused whole: 2501 is one more than the purse holds, the other
        // amounts are negative. CreditUpdated stays silent, and three lines are left in
        // game.Lines.
        profile.SubtractCredit(2501);
        profile.AddReward(-1);
        profile.ClaimReward(-1, visualise: false);
        Assert.Equal((2500, 0, 0, 3), (profile.Credit, profile.UnclaimedReward, updates, game.Lines.Count));

        profile.AddReward(300);
        // A claim for more than is waiting pays what is there: 2500 + 300 = 2800.
        profile.ClaimReward(500, visualise: false);
        Assert.Equal((2800, 0), (profile.Credit, profile.UnclaimedReward));

        // 2800 + (long.MaxValue - 1) would wrap round to a negative purse, so the sum has to stop
        // at the maximum.
        profile.AddCredit(long.MaxValue - 1);
        Assert.Equal(long.MaxValue, profile.Credit);
    }

    [Fact]
    public void Starting_over_keeps_what_was_paid_for_and_has_to_wait_longer_each_time()
    {
        var profile = NewProfile();
        Assert.Equal(0, profile.GameResetCooldown);
        profile.Level = 3;
        profile.XP = 10;
        profile.AdsDisabled = true;
        profile.TotalGameCount = 77;
        profile.Credit = 100;
        profile.AddReward(500);

        profile.ResetGameProgress(resetCredit: false);
        Assert.Equal((1, 0, true, 77, 100, "First"),
            (profile.Level, profile.XP, profile.AdsDisabled, profile.TotalGameCount, profile.Credit, profile.LastPlayedTableId));
        Assert.Equal(500, profile.UnclaimedReward);
        var cooldown = profile.GameResetCooldown;
        game.Run(seconds: 30);
        // The wait is still running when the second reset below goes through: ResetGameProgress
        // does not enforce it, so a caller has to look at GameResetCooldown first.
        Assert.Equal((cooldown - 30, true), (profile.GameResetCooldown, cooldown > 30));

        events.Lines.Clear();
        profile.ResetGameProgress(resetCredit: true);
        Assert.Equal((2500, 0), (profile.Credit, profile.UnclaimedReward));
        // The amount is the difference to the starting balance, 2500 - 100 = 2400. The unclaimed
        // 500 vanish without being counted in it.
        Assert.Equal(
            [
                "Currency_Transaction Settings amount 2400 type=other subtype=app_reset balance=2500",
                "App_Reset Settings type complete reset_count=2",
            ],
            events.Lines);
        Assert.True(profile.GameResetCooldown > cooldown);
    }

    [Fact]
    public void A_reset_that_an_earlier_version_stored_in_local_time_is_as_long_ago_as_it_was()
    {
        NewProfile();
        game.Game.Clock.SetNow(game.Game.Clock.Now.ToOffset(TimeSpan.FromHours(9)));
        // The s format writes no offset, so the text alone does not tell which zone it means.
        // Three dollar signs leave the JSON's own double braces as plain text.
        var stored = $$$"""{"value":{"Credit":7,"NumberOfResets":1,"LastResetTime":"{{{game.Game.Clock.LocalNow.AddMinutes(-20):s}}}"}}""";
        File.WriteAllText(SimpleStorage.Instance.FilePathForKey(PlayerProfile.ProfileKey), stored);
        // Twenty minutes of a one-hour wait are over: 3600 - 1200 = 2400. Taken for UTC, the
        // stored time would lie 8 hours 40 minutes ahead.
        Assert.Equal(2400, NewProfile().GameResetCooldown);
    }

    [Fact]
    public void The_next_run_finds_everything_and_pays_what_was_not_claimed()
    {
        var profile = NewProfile();
        profile.Credit = 700;
        profile.XP = -5;
        profile.AddReward(50);
        // No save is called before this, so the setters and AddReward must have stored their
        // changes themselves.
        profile = NewProfile();
        Assert.Equal((750, 0, int.MaxValue), (profile.Credit, profile.UnclaimedReward, profile.XP));
    }

    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("{}")]
    [InlineData("\0\0\0\0\0\0\0\0")]
    [InlineData("""{"value":{"Credit":7""")]
    [InlineData("""{"value":null,"savedAt":"2026-03-02T20:00:00Z"}""")]
    [InlineData("""{"value":{"Chips":7},"savedAt":"2026-03-02T20:00:00Z"}""")]
    [InlineData("""{"value":{"Credit":{"Amount":7}},"savedAt":"2026-03-02T20:00:00Z"}""")]
    public void A_damaged_file_makes_nobody_a_newcomer(string content)
    {
        var profile = NewProfile();
        profile.Level = 3;
        profile.Credit = 12345;
        // This is set last and not asserted below: the test does not demand that the newest change
        // survives the damage.
        profile.TotalGameCount = 9;
        var file = SimpleStorage.Instance.FilePathForKey(PlayerProfile.ProfileKey);
        File.WriteAllText(file, content);

        profile = NewProfile();
        Assert.Equal((3, 12345), (profile.Level, profile.Credit));
        Assert.Equal(content, File.ReadAllText(file + ".unreadable"));
        // A third start must find the credit too, so reading the rescued profile once may not use
        // it up.
        Assert.Equal(12345, NewProfile().Credit);
    }

    [Fact]
    public void The_single_receipt_of_an_earlier_version_still_counts()
    {
        NewProfile();
        File.WriteAllText(SimpleStorage.Instance.FilePathForKey(PlayerProfile.ProfileKey), """{"value":{"Credit":7,"RewardReceipt":"quest_a"}}""");
        Assert.True(NewProfile().HasReceipt("quest_a"));
    }

    [Fact]
    public void Experience_of_an_early_version_becomes_a_level()
    {
        var profile = NewProfile();
        var levels = JSON.DeserializeFromResources<XpLevelConfig>("XpLevelConfig", new()).Levels;
        // All of level 1 plus half of level 2, held as one running total. The 1000 expected below
        // is half of the 2000 that the overrides ask for at level 2.
        profile.XP = levels[0].XPPerLevel + (levels[1].XPPerLevel / 2);
        game.Game.Settings.SetInt("GameCompleteNumber", 42);
        // The host is swapped only now, so that the first profile is built before any host reports
        // the update to 1.7.1.
        GameHost.Current = new UpdatedHost();

        profile = NewProfile();
        Assert.Equal((2, 1000, 42), (profile.Level, profile.XP, profile.TotalGameCount));
    }

    static PlayerProfile NewProfile() => GameHost.Current.PlayerProfile = new PlayerProfile();

    sealed class UpdatedHost : GameHost
    {
        public override bool CheckUpdateToVersion(string version) => version == "1.7.1";
    }
}
