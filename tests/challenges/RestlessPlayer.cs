/*
 * Plays many days of challenges by chance and checks the books after each one. Play enters, picks
 * a day, lets Attempt and perhaps Replay answer, then breaks off somewhere, moves the clock and
 * returns to the table or restarts. It keeps its own set of won days, against which credit and
 * progress must hold.
 */
using Blackjack;
using Engine;
using Xunit;
using static Tests.Challenges.ChallengePlayer;

namespace Tests.Challenges;

/// <summary>Comes to the daily challenge every day, errs, replays, leaves at any moment, travels, and has the game killed.</summary>
static class RestlessPlayer
{
    const int Rounds = 5;

    /// <returns>The days that were passed.</returns>
    public static int Play(int days)
    {
        // The seed is fixed by the number of days, so a failing run can be repeated exactly.
        var chance = new Chance(seed: days);
        using var player = new ChallengePlayer("'daily_challenge_ad_on_first_attempt_of_previous_days': false, "
            + "'daily_challenge_ad_on_subsequent_attempt_of_previous_days': false");
        Root.PlayerProfile.AdsDisabled = true;
        var (before, passed) = (Root.PlayerProfile.Credit, new HashSet<DateTime>());
        for (var day = 0; day < days; day++)
        {
            player.Enter();
            player.Do($"try Day_{Today.Day - chance.Int(3)}", "wait 0.2", "tap Play");
            // Replay is tried only after a loss. The set takes a day once, however often it is
            // won.
            if (Attempt(player, chance) || (chance.Int(2) == 0 && Replay(player, chance))) passed.Add(Controller.ChallengeDay);
            player.Played.Run(chance.Between(0, 8));
            if (chance.Int(3) == 0) player.Do("try Claim", "key Escape", "wait 0.5", "try Yes");

            var clock = player.Played.Headless.Game.Clock;
            // Mostly 30 hours forward, which also shifts the time of day, but sometimes a day
            // back, and into another time zone.
            clock.SetNow(clock.Now.AddDays(chance.Int(8) == 0 ? -1 : 1.25).ToOffset(TimeSpan.FromHours(chance.Int(-11, 13))));
            if (chance.Int(6) == 0) player.KillAndRestart();
            else Root.GoToLastPlayedTable().Forget();
            player.Played.Run(4);
            player.WaitFor("Chip_25");

            Assert.Equal(before + (passed.Count * Root.DailyChallengeManager.DcReward), Root.PlayerProfile.Credit);
            Assert.Equal(passed.Count, Progress.GetPassedDaysCount());
            Assert.All(passed, won => Assert.True(Progress.IsDayPassed(won)));
        }
        player.ExpectNoErrors();
        return passed.Count;
    }

    static bool Attempt(ChallengePlayer player, Chance chance)
    {
        // Draws above five are cut to five, so wins are common: 7 gives a win, 3 gives three right
        // answers and then a wrong one.
        var right = Math.Min(Rounds, chance.Int(2 * Rounds));
        player.Answer(times: right);
        if (right < Rounds) player.Answer(right: false);
        return right == Rounds;
    }

    static bool Replay(ChallengePlayer player, Chance chance)
    {
        player.Do("tap Replay");
        return Attempt(player, chance);
    }
}
