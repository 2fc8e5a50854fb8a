/*
 * Checks the settings screen through the controls a player presses: switches, explanations,
 * languages, the reset, the legal pages and the version line. The tests read the result from
 * GameSettings, the profile, the event log or the text on the screen. Some push a screen
 * themselves, to open it with an intent that would be slow or awkward to reach by tapping. Where a
 * switch or button must be locked, CanTap has to be false for it.
 */
using System.Net;
using System.Text;
using Blackjack;
using Engine;
using Tests.App;
using Tests.Screens;
using Xunit;
using static Tests.House.HouseGuest;

namespace Tests.House;

public sealed class SettingsTests
{
    [Fact]
    public void Looking_changes_nothing_and_a_switch_counts_at_once()
    {
        using var game = new PlayedGame();
        var events = new EventLog();
        // Opening explanations and choosing a language are not reported as settings events; only
        // the opening and the one switch are. The restart below shows that the switch was saved
        // without the screen being closed.
        game.Play("tap Settings", "tap ExplainInsurance", "tap Explanation", "tap MustHitSoft17", "tap Languages", "tap Japanese", "tap Back");
        Assert.Equal(
            ["Settings_Open", "Settings_HitSoft17_On"],
            events.Lines.Where(static line => line.StartsWith("Settings", StringComparison.Ordinal)));
        Assert.StartsWith("バージョン", game.Headless.Game.Canvases.TextOf("Version"), StringComparison.Ordinal);
        game.KillAndRestart();
        Assert.True(BlackjackApplication.GameSettings.DealerHitSoft17);
    }

    [Fact]
    public void Each_switch_changes_its_own_setting_alone()
    {
        using var game = new PlayedGame(arguments: ["--vibrator"]);
        (string Switch, Func<GameSettings, bool> Setting)[] all =
        [
            ("Sound", static each => each.SoundEnabled),
            ("Music", static each => each.MusicEnabled),
            ("AmbientNoise", static each => each.AmbientNoiseEnabled),
            ("Vibration", static each => each.HapticEnabled),
            ("MustHitSoft17", static each => each.DealerHitSoft17),
            ("Insurance", static each => each.Insurance),
            ("AutoHints", static each => each.AutoHintEnabled),
            ("CardScore", static each => each.CardCountEnabled),
        ];
        game.Play("tap Settings");
        foreach (var (name, _) in all)
        {
            // Read anew for every switch, because earlier changes stay in force. The comparison
            // then lists the settings that differ, which must be the tapped one alone.
            var before = Values();
            game.Play($"tap {name}", "wait 0.5");
            Assert.Equal([name], all.Where((_, place) => Values()[place] != before[place]).Select(static each => each.Switch));
        }

        bool[] Values() => [.. all.Select(static each => each.Setting(BlackjackApplication.GameSettings))];
    }

    [Fact]
    public void Rules_that_a_table_or_the_challenge_fixes_cannot_be_changed()
    {
        using var game = new PlayedGame();
        string[] switches = ["MustHitSoft17", "Insurance", "AutoHints", "CardScore"];
        // In the first case the table allows everything, so it is the challenge that fixes the
        // soft 17 rule and the hints. In the second there is no challenge, and the table takes
        // away hints and insurance.
        foreach (var (inChallenge, aids, free) in new[] { (true, true, "Insurance CardScore"), (false, false, "MustHitSoft17 CardScore") })
        {
            var table = BlackjackApplication.Instance.TableConfig!;
            table.HintsAvailable = table.InsuranceAvailable = aids;
            game.Navigation.Push<SettingsScreen, SettingsScreenIntent>(new(inChallenge));
            game.Run(seconds: 0.5);
            Assert.Equal(free, string.Join(' ', switches.Where(game.CanTap)));
            // The explanation has to open in both cases, including the one in which its switch is
            // fixed.
            game.Play("tap ExplainMustHitSoft17", "key Escape", "wait 0.5");
        }
    }

    [Fact]
    public void A_reset_leads_to_the_first_table_and_the_next_one_has_to_wait()
    {
        using var game = AtLevel(5);
        // Neither the starting balance nor an amount the reset could leave by chance, so 2500
        // proves that the balance was set again.
        Profile.Credit = 99;
        game.Play("tap Lobby", "tap Table_Library", "tap Settings", "tap ResetGame", "tap Reset", "wait 2");
        Assert.Equal((1, 2500, "GardenRoom"), (Profile.Level, Profile.Credit, Profile.LastPlayedTableId));
        game.ExpectBackAtTable();

        // The shop's server chooses its offers by the level.
        game.Play("tap AddCoins", "wait 2", "key Escape", "wait 1", "key Escape", "wait 1");
        Assert.Equal(1, game.Server.LiveOps.Audience.All[0].Level);

        game.Play("tap Settings", "tap ResetGame", "wait 1");
        // The hour runs from the reset above, so a few seconds are already gone and the text lies
        // between 00:59:50 and 00:59:59.
        Assert.Matches(@" 00:59:5\d", game.Headless.Game.Canvases.TextOf("Text"));
        // Time left is rounded down to whole seconds. After 0.6 seconds 90,001 has become
        // 90,000.4, shown as 1 day, 1 hour, 0 minutes and 0 seconds; 2 has become 1.4, shown as 1.
        // Without a full day the text has no part for days.
        foreach (var (seconds, text) in new[] { (90_001, "01:01:00:00"), (2, "00:00:01") })
        {
            game.Navigation.Push<ResetGameScreen, ResetGameIntent>(new(null, seconds));
            game.Run(seconds: 0.6);
            Assert.Contains(text, game.Headless.Game.Canvases.TextOf("Text"), StringComparison.Ordinal);
            Assert.False(game.CanTap("Reset"));
        }

        // This outlasts the 1.4 seconds left on the topmost screen, whose button must unlock while
        // it stays open.
        game.Run(seconds: 2);
        Assert.True(game.CanTap("Reset"));
    }

    [Fact]
    public void The_small_print_is_served_by_the_games_own_server_in_the_players_language()
    {
        using var game = new PlayedGame();
        var pages = game.OpenedPages();
        game.Play("tap Settings");
        foreach (var language in Blackjack.Localization.SupportedLanguages)
        {
            // The language changes while the settings are open, so the rows must use the new one
            // at their next tap.
            Blackjack.Localization.SetLanguage(language);
            foreach (var (row, title) in new[] { ("TermsAndConditions", "Text/Settings_Terms"), ("PrivacyPolicy", "Text/Settings_Privacy") })
            {
                // Emptied before each tap, so that Assert.Single proves one page per tap and
                // pages[0] is the newest.
                pages.Clear();
                game.Play($"tap {row}");
                Assert.True(Assert.Single(pages).IsLoopback);
                // No browser is involved: the opened address is put to the test's own server. The
                // page is decoded before the comparison because HTML may write letters of the
                // title as entities.
                var page = Encoding.UTF8.GetString(game.Headless.ResultOf(game.Server.Answer(new("GET", pages[0], [])))!.Body);
                Assert.Contains($"<h1>{game.Headless.Game.Translations.Find(title)}</h1>", WebUtility.HtmlDecode(page), StringComparison.Ordinal);
            }
        }
    }

    [Fact]
    public void The_eighth_tap_on_the_version_leaves_the_settings_and_from_then_on_the_first()
    {
        using var game = new PlayedGame();
        // Seven taps must leave the screen open, so that the next one is the eighth. The screen
        // pushed afterwards is a new one, which shows that the unlocking outlasts the screen it
        // happened on.
        game.Play(["tap Settings", .. Enumerable.Repeat("tap Version", 7)]);
        Assert.Equal("GameScreen Settings", game.Screens());
        game.Play("tap Version", "wait 1");
        Assert.DoesNotContain("Settings", game.Screens(), StringComparison.Ordinal);
        game.Navigation.Push<SettingsScreen, SettingsScreenIntent>(new(false));
        game.Play("tap Version", "wait 1");
        Assert.DoesNotContain("Settings", game.Screens(), StringComparison.Ordinal);
    }
}
