/*
 * Plays hands, moves the clock and restarts the game, then compares the attributes the fake server
 * holds with the expected day and hand counts. The Heard helpers load the shop before they read,
 * so a test sees what has reached the server and not what the client keeps.
 */
using Backend;
using Blackjack;
using Engine;
using KestRune;
using Tests.Screens;
using Xunit;

namespace Tests.Shopping;

public sealed class LiveOpsAttributesTests
{
    static BlackjackApplication Application => BlackjackApplication.Instance;

    [Fact]
    public void The_server_hears_how_much_was_played_on_which_days()
    {
        using var game = new PlayedGame();
        Application.LiveOpsAttributes.HandPlayed();
        game.Headless.Play($"pause {TimeSpan.FromDays(2).TotalSeconds}\n wait 2");
        Application.LiveOpsAttributes.HandPlayed();
        // Hands on day 0 and day 2 give two days played, two days since the last session and two
        // hands.
        Assert.Equal("2 2 2 2", Heard(game));

        // On day 5 the visit of day 0 has left the five-day window but not the thirty-day one, and
        // one hand remains.
        game.KillAndRestart(after: TimeSpan.FromDays(3));
        Assert.Equal("2 3 3 1", Heard(game));

        // A clock set back must not give a negative gap or a new day, though the hand still
        // counts.
        game.KillAndRestart(after: TimeSpan.FromDays(-1));
        Application.LiveOpsAttributes.HandPlayed();
        Assert.Equal("2 3 0 2", Heard(game));

        game.KillAndRestart(after: TimeSpan.FromDays(40));
        Assert.Equal("1 1 40 0", Heard(game));
        Assert.Single(game.Server.LiveOps.Audience.All[0].Triggers);
    }

    [Fact]
    public void What_was_pending_when_the_account_changed_still_arrives()
    {
        using var game = new PlayedGame();
        Application.PlayerProfile.Credit = 777;
        // The credit changes before the server answers with another account, so 777 has to survive
        // the switch.
        game.Server.Disturb("/v4/init", Trouble.Answer(ServerAnswer.Json(new { account = new { public_id = "another" } })));
        SDK.GameServer.ForceReinit();
        game.Headless.Play("pause 5\n wait 3");

        Assert.Equal("another", game.Headless.Game.Settings.GetText(KestRune.LiveOps.LiveOpsUser.UserIdPrefsKey));
        Assert.Equal("777", Heard(game, "bankroll"));
    }

    static string Heard(PlayedGame game) =>
        Heard(game, "days_played_in_last_5_days", "days_played_in_last_30_days", "days_from_last_session", "hands_played_last_5_days");

    static string Heard(PlayedGame game, params string[] keys)
    {
        game.Headless.ResultOf(Application.LiveOps.LoadShopAsync());
        return string.Join(' ', keys.Select(key => game.Server.LiveOps.Audience.All[0].Attributes[key]));
    }
}
