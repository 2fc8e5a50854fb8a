/*
 * Checks that a wrong clock or another time zone costs the player nothing. The test plays a
 * little, restarts the game at a shifted time, plays again and restarts with the shift taken back.
 * TakeFreeChipsAndStartOver starts the waits and returns the length of the reset's wait, which is
 * the upper limit after the next Restart. Quest progress is noted once as text by Quests and must
 * read the same at the end.
 */
using Blackjack;
using KestRune;
using Platform;
using Tests.Screens;
using Xunit;
using static Tests.Quests.Missions;

namespace Tests.App;

/// <summary>An empty battery, a clock that somebody has set, a journey.</summary>
public sealed class WrongClockTests
{
    [Theory]
    [InlineData(365 * 24, 0)]
    [InlineData(-365 * 24, 0)]
    [InlineData(2, 0)]
    [InlineData(5, 0)]
    [InlineData(27, 0)]
    [InlineData(-2, 0)]
    [InlineData(0, 9)]
    [InlineData(0, -8)]
    public void One_start_at_another_time_or_in_another_zone_takes_nothing_away_and_makes_no_wait_longer(int hours, int zone)
    {
        using var game = new PlayedGame(arguments: [AdMarket.Delay.Argument, "100000"]);
        Profile.SetDebugLevel(Manager.UnlockLevel);
        game.Run(seconds: 0.1);
        // Progress of 1 makes a quest that was dealt anew, and so starts from nothing, show up in
        // the comparison.
        Manager.Quests[0].IncrementQuestProgress(1);
        var quests = Quests();
        var longest = TakeFreeChipsAndStartOver(game);

        Restart(game, hours, zone);
        // With the clock a year back, a plain subtraction would add that year to the wait; the
        // upper limit catches this, the lower one a negative rest.
        Assert.InRange(Profile.GameResetCooldown, 0, longest);
        // Once this time has passed the free chips must be on offer again, or the tap in the next
        // call has nothing to take.
        game.Hurry(BlackjackConfig.TimerForCoinsWithoutAds);
        longest = TakeFreeChipsAndStartOver(game);

        Restart(game, -hours, zone: 0);
        Assert.InRange(Profile.GameResetCooldown, 0, longest);
        Assert.Equal(quests, Quests());
        game.Hurry(BlackjackConfig.TimerForCoinsWithoutAds);
        TakeFreeChipsAndStartOver(game);
        // The case of 365 * 24 hours skips a year each way, and none of it may count as time
        // played.
        Assert.InRange(SDK.Stats.LifetimeSessionLength(includeBackgroundTime: true), 0, 3600);
    }

    static string Quests() => string.Join(' ', Manager.Quests.Select(static quest => $"{quest.Config.Uuid}: {quest.State.CurrentValue}"));

    /// <summary>Returns the seconds until the player may start over again.</summary>
    static int TakeFreeChipsAndStartOver(PlayedGame game)
    {
        game.Navigation.Push<AddCoinsScreen>();
        game.Play("tap FreeChips", "wait 2");
        Profile.ResetGameProgress(resetCredit: false);
        // The reset puts the player back on level 1, below the level that unlocks the quests, so
        // it has to be raised again.
        Profile.SetDebugLevel(Manager.UnlockLevel);
        return Profile.GameResetCooldown;
    }

    static void Restart(PlayedGame game, int hours, int zone)
    {
        var clock = game.Headless.Game.Clock;
        // ToOffset keeps the instant and changes only the local reading; the jump in time comes
        // with the restart.
        clock.SetNow(clock.Now.ToOffset(TimeSpan.FromHours(zone)));
        game.KillAndRestart(after: TimeSpan.FromHours(hours));
    }
}
