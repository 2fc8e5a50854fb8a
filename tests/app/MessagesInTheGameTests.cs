/*
 * Plays the whole game with notifications, consent questions and help, and checks the screens, the
 * server's records and above all the player's chips. Message builds the JSON of a notification,
 * which either starts the game through --opened_by_push or comes in through
 * NotificationManager.Arrive, to be opened with "tap Notification". Sums are compared exactly, so
 * a gift that is lost shows up as well as one that is paid twice. KillAndRestart shows what had
 * been saved by then.
 */
using Backend;
using Blackjack;
using Blackjack.Lobby;
using Engine;
using KestRune;
using KestRune.Zendesk;
using Kestrune.Popups;
using Newtonsoft.Json.Linq;
using Platform;
using Tests.Challenges;
using Tests.House;
using Tests.Screens;
using Xunit;

namespace Tests.App;

/// <summary>Notifications, consent and help, as the player meets them in the whole game.</summary>
public sealed class MessagesInTheGameTests
{
    /// <summary>
    /// The question is due at the fifth round of the first start of the app.
    /// </summary>
    const string AskingAfterFiveRounds = """
        {"popups":{"order":["Allow_Notifications"],
        "triggers":{"Allow_Notifications":{"conditions":[{"app_starts":[1],"game_starts":[5]}]}}}}
        """;

    /// <summary>
    /// It is looked up at each use, since a restart brings another profile. Tests therefore
    /// remember the credit as a number and not the profile.
    /// </summary>
    static PlayerProfile Profile => BlackjackApplication.Instance.PlayerProfile;

    [Fact]
    public void A_newcomer_is_asked_nothing_and_finds_help_in_the_own_language()
    {
        using var game = new PlayedGame("Portuguese (Brazil)");
        Assert.IsType<GameScreen>(Assert.Single(game.Navigation.Stack));
        Assert.Empty(game.Headless.Game.Scenes.All<SystemWindow>());
        // The device is registered with the server although the player was never asked for
        // permission.
        Assert.NotNull(Assert.Single(game.Server.PushTokens.All).PushToken);

        // The first Escape comes only 0.1 seconds after the tap on the article, and must lead back
        // to the list, where HelpRound shows its Portuguese title. The second one closes the help
        // and leaves the settings on top.
        game.Headless.Play("""
            tap Settings
            tap HelpCenter
            tap HelpRound
            wait 0.1
            key Escape
            wait 0.5
            expect HelpRound Como é uma rodada
            key Escape
            wait 0.5
            """);
        Assert.False(ZendeskManager.IsZendeskOpen);
        Assert.IsType<SettingsScreen>(game.Navigation.Stack[^1]);
        ExpectNoErrors(game);
    }

    /// <summary>
    /// The game is killed at three moments: long after the gift was collected and a pause had
    /// passed, half a second after the tap, and while the gift is only on offer.
    /// </summary>
    [Theory]
    [InlineData("tap Collect\nwait 5\npause 1\nwait 1\ntry Collect\nwait 1")]
    [InlineData("tap Collect\nwait 0.5")]
    [InlineData("expect Chips 500")]
    public void A_gift_that_starts_the_game_is_paid_once_whenever_the_game_is_killed(string steps)
    {
        using var game = new PlayedGame(arguments: ["--opened_by_push", Message(7, "Free_Chips", "small")]);
        var before = Profile.Credit;
        game.Headless.Play(steps);
        game.KillAndRestart();
        // The step is a "try" because the gift may be offered again or not, depending on when the
        // game was killed. Either way the sum must be 500 more: a lost gift would leave it as it
        // was, a double one would add 1000.
        game.Headless.Play("try Collect\nwait 1");
        Assert.Equal(before + 500, Profile.Credit);
        ExpectNoErrors(game);
    }

    [Theory]
    [InlineData("{}", "NotDetermined")]
    [InlineData(AskingAfterFiveRounds, "Authorized")]
    public void Only_a_configuration_brings_the_question_about_notifications(string configuration, string told)
    {
        using var game = new PlayedGame(
            arguments: ["--debug", "--cards", "10,9,K,8"], prepare: _ => SDK.RemoteConfig.SetLocalOverrides(configuration));
        // With four rounds counted, the single round played below is the fifth, which the
        // condition asks for. Without a configuration no question comes, "try Yes" finds nothing,
        // and the server is told NotDetermined.
        PopupManagerDebugHelper.SetGameStartCount(4);
        game.Headless.Play("tap Chip_5\ntap Deal\nwait 4\ntry Stand\nwait 6\ntry Yes\nwait 1");
        Assert.Equal(told, Assert.Single(game.Server.PushTokens.All).PermissionLevel);
    }

    [Fact]
    public void A_message_that_starts_the_game_leads_where_it_says()
    {
        using var game = new PlayedGame(arguments: ["--opened_by_push", Message(7, "Open_In", "lobby")]);
        Assert.IsType<LobbyScreen>(game.Navigation.Stack[^1]);
    }

    [Fact]
    public void A_message_that_leads_to_a_room_which_this_version_lacks_costs_nothing_else_of_the_start()
    {
        // The preparation runs before the start, so the saved level 5 and the server's settings
        // are already there when the game reads them.
        using var game = new PlayedGame(arguments: ["--opened_by_push", Message(7, "Open_In", "Daily_Challenges")], prepare: game =>
        {
            new SavedRecords().Save(PlayerProfile.ProfileKey, new PlayerData { Level = 5 });
            game.Server.InitCalls.ForEverybody["settings"]!["daily_challenge_config"] =
                new JObject { ["type"] = "daily_challenge", ["table_id"] = "DailyChallenge", ["environment_id"] = "Submarine" };
        });
        // The message can't be followed, but the launch must still come to its end and the table
        // must take a bet.
        Assert.True(BlackjackApplication.Instance.HasLaunched);
        game.Play("tap Chip_25");
    }

    [Fact]
    public void Messages_opened_during_a_round_pay_and_lead_and_the_round_goes_on()
    {
        using var game = new PlayedGame(arguments: ["--notifications_allowed", "--debug", "--cards", "10,9,K,8"]);
        // Taken before the bet, so the final sum contains the returned stake: 1000 from the gift
        // and 5 won with the prepared cards.
        var before = Profile.Credit;
        game.Headless.Play("tap Chip_5\ntap Deal\nwait 4");
        NotificationManager.Instance.Arrive(Message(1, "Free_Chips", "medium"));
        // Both messages come during the round. The gift is collected first, and Stand must still
        // be within reach before the second one is opened.
        NotificationManager.Instance.Arrive(Message(2, "Open_In", "Lobby"));
        game.Play("tap Notification", "tap Collect", "wait 0.5");
        Assert.True(game.CanTap("Stand"));
        game.Play("wait 5", "tap Notification", "wait 1");
        Assert.IsType<LobbyScreen>(game.Navigation.Stack[^1]);

        // Escape leads from the lobby back to the table, where the same round is still waiting.
        game.Headless.Play("key Escape\ntap Stand\nwait 6");
        Assert.Equal(before + 1000 + 5, Profile.Credit);
        ExpectNoErrors(game);
    }

    /// <summary>
    /// A place without a tile is where the message itself leads. With a tile, the message only
    /// opens the lobby, and the move to be stopped begins with the tap on the tile.
    /// </summary>
    [Theory]
    [InlineData("GardenRoom", null)]
    [InlineData("Library", null)]
    [InlineData("Daily_Challenges", null)]
    [InlineData("Lobby", "Table_GardenRoom")]
    [InlineData("Lobby", "DailyChallengeTile")]
    [InlineData("Terrace", "Table_Library")]    // still locked, so it opens the lobby
    public void No_message_takes_the_player_away_from_a_stake(string place, string? tile)
    {
        using var game = HouseGuest.AtLevel(5, arguments: ["--notifications_allowed", "--debug", "--cards", "10,9,K,8"]);
        var before = Profile.Credit;
        game.Play("tap Chip_5", "tap Deal", "wait 4");
        NotificationManager.Instance.Arrive(Message(1, "Open_In", place));
        game.Play("tap Notification", "wait 2");
        if (tile != null) game.Play($"tap {tile}");
        // After the answer Stand must still be there, so the player has stayed with the round. It
        // ends with a win of 5 and not with the loss of the stake.
        game.Play("tap Yes", "tap Stand", "wait 6");
        Assert.Equal(before + 5, Profile.Credit);
    }

    [Fact]
    public void A_gift_is_not_lost_when_the_game_is_killed_behind_its_splash_screen()
    {
        using var game = new PlayedGame(arguments: ["--opened_by_push", Message(7, "Free_Chips", "small")], prepare: starting =>
        {
            // The server leaves this request unanswered, so the first start is still waiting when
            // it is killed after 3 seconds.
            starting.Server.Disturb("/install_init", Trouble.Silence);
            starting.StartAndKill(afterSeconds: 3);
        });
        game.Headless.Play("tap Collect\nwait 5");
        game.KillAndRestart();
        game.Headless.Play("try Collect\nwait 5");
        // No credit could be read before the gift, so the sum is measured against what a new
        // profile holds. The restart above makes sure that the gift isn't paid again.
        Assert.Equal(new PlayerData().Credit + 500, Profile.Credit);
    }

    [Fact]
    public void Messages_lead_into_the_challenge_pay_there_and_lead_out_again()
    {
        using var player = new ChallengePlayer("'daily_challenge_straight_to_today': true");
        // Permission is set directly, as this game is started without the argument that the other
        // tests use for it.
        NotificationPermission.IsGiven = true;
        var before = Profile.Credit;
        NotificationManager.Instance.Arrive(Message(1, "Open_In", "Daily_Challenges"));
        player.Do("tap Notification", "tap CloseHelp");
        player.Answer();

        NotificationManager.Instance.Arrive(Message(2, "Free_Chips", "small"));
        player.Do("tap Notification", "tap Collect", "wait 0.5");
        // The closed gift must give the input back to the challenge, or the next answer couldn't
        // be given.
        Assert.True(player.Played.Navigation.InputEnabled);
        player.Answer();
        Assert.True(ChallengePlayer.Controller.GameInProgress);

        NotificationManager.Instance.Arrive(Message(3, "Open_In", "GardenRoom"));
        player.Do("tap Notification", "tap Chip_5");
        // Only the gift has changed the credit: the challenge was left without a reward, and a
        // chip that is laid but not dealt isn't taken off yet.
        Assert.Equal(before + 500, Profile.Credit);
        player.ExpectNoErrors();
    }

    [Fact]
    public void A_gift_that_is_collected_while_a_won_challenge_is_celebrated_shows_in_the_balance()
    {
        using var player = new ChallengePlayer();
        NotificationPermission.IsGiven = true;
        player.Enter();
        player.Do("tap Play");
        player.Answer(times: 5);
        NotificationManager.Instance.Arrive(Message(1, "Free_Chips", "small"));
        // The notification is opened first, but the reward of the challenge is claimed before the
        // gift can be collected.
        player.Do("tap Notification", "tap Claim", "tap Collect");
        player.WaitFor("Play");
        player.Do("wait 1");
        // The display is compared with the profile and not with a fixed sum, since the question is
        // whether it kept up with both payments.
        Assert.Equal($"{Profile.Credit:N0}", player.Played.Headless.Game.Canvases.TextOf("Credits"));
    }

    [Fact]
    public void Where_the_law_asks_a_notice_and_the_consent_form_come_once()
    {
        const string Notice = """
            {"notices":[{"id":1,"type":"privacy_policy","data":{"title_translation_key":"Text/Notice_Privacy_Title",
            "body_translation_key":"Text/Notice_Privacy_Body","button_ok_translation_key":"Text/Notice_Privacy_Ok"}}]}
            """;
        using var game = new PlayedGame(arguments: ["--consent_required"], prepare: _ => SDK.RemoteConfig.SetLocalOverrides(Notice));
        game.Headless.Play("expect Yes Got it\ntap Yes\ntap RefuseAll\nwait 2");
        game.KillAndRestart();
        Assert.Empty(game.Headless.Game.Scenes.All<SystemWindow>());
        // The first value says that an answer exists, the second that it was a refusal. Together
        // they tell a refusal from a question that is still open.
        Assert.Equal((true, false), (SDK.DataRegulations.HasGDPRConsentStatus, SDK.DataRegulations.GDPRConsentStatus));
    }

    /// <summary>
    /// Four dollar signs mean that only four braces in a row hold a value, so the braces of the
    /// JSON can stand as they are. Message(7, "Free_Chips", "small") gives
    /// {"notification_id":7,"data":{"a":{"Free_Chips":"small"}}}.
    /// </summary>
    static string Message(int id, string key, string value) => $$$$"""{"notification_id":{{{{id}}}},"data":{"a":{"{{{{key}}}}":"{{{{value}}}}"}}}""";

    static void ExpectNoErrors(PlayedGame game) =>
        Assert.Empty(game.Headless.Errors());
}
