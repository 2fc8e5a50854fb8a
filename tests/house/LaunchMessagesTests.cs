/*
 * Checks what a player meets around a launch: the consent popup, published notices, the hand-over
 * of age data and the request for a review. The first two tests play on a full PlayedGame, where a
 * popup returns a task that the test keeps while it presses controls. The others need only a
 * HeadlessGame: they put values into its settings or its remote config and then call one static
 * method. What is stored must be in place before that call.
 */
using Blackjack;
using Engine;
using KestRune;
using Kestrune.Notices;
using Newtonsoft.Json.Linq;
using Platform;
using Tests.App;
using Tests.Screens;
using Xunit;

namespace Tests.House;

public sealed class LaunchMessagesTests
{
    [Fact]
    public void Consent_is_asked_for_until_it_is_given()
    {
        using var game = new PlayedGame();
        var (events, pages) = (new EventLog(), game.OpenedPages());
        var asked = new BlackjackGDPRPopup(game.Navigation).Show("App_Start");
        // Both No and Escape open the privacy page instead of closing the popup, hence two equal
        // paths below, an unfinished task and no stored status.
        game.Play("tap No", "wait 0.5", "key Escape", "wait 0.5");
        Assert.Equal((false, false), (asked.IsCompleted, SDK.DataRegulations.HasGDPRConsentStatus));
        Assert.Equal(["/blackjack/privacy/en", "/blackjack/privacy/en"], pages.Select(static page => page.AbsolutePath));
        game.Play("tap Yes", "wait 0.5");
        Assert.True(asked.IsCompleted && SDK.DataRegulations.GDPRConsentStatus && SystemDialogs.Top == null);
        Assert.Equal(["GDPR_View", "GDPR_Consent"], events.Lines.Where(static line => line.StartsWith("GDPR", StringComparison.Ordinal)));
    }

    [Fact]
    public void Notices_are_shown_in_turn_and_those_that_cannot_be_stay_pending()
    {
        using var game = new PlayedGame();
        var notices = Module.Notices;
        // Only 1 and 4 can be shown. The type of 2 and the title of 3 keep them from the screen,
        // so they stay pending without holding up 4.
        NoticeEntry[] published =
        [
            Notice(1, "privacy_policy", "Text/Settings_Privacy"),
            Notice(2, "survey", "Text/Settings_Privacy"),
            Notice(3, "privacy_policy", "Text/Unwritten"),
            Notice(4, "privacy_policy", "Text/Settings_Terms"),
        ];
        SDK.RemoteConfig.NewValuesFetched(new() { ["notices"] = JToken.FromObject(published) });
        var shown = new BlackjackNotices(game.Navigation).ShowNotices(notices);
        game.Play("expect Title Privacy policy", "tap Yes", "wait 1", "expect Title Terms and conditions", "key Escape", "wait 1");
        Assert.True(shown.IsCompletedSuccessfully);
        Assert.Equal([2, 3], notices.GetPendingNotices().Select(static notice => notice.Id));
        game.ExpectBackAtTable();

        static NoticeEntry Notice(int id, string type, string title) => new()
        {
            Id = id,
            Type = type,
            Data = new() { ["title_translation_key"] = title, ["button_ok_translation_key"] = "Text/Common_Ok", ["new"] = new[] { (int?)null } },
        };
    }

    /// <summary>
    /// Cached values win over stored ones with the same key, and other stored keys remain: a turns
    /// from 0 to 1 while b stays 2. A broken store is replaced by the cache, but an empty or broken
    /// cache leaves the store as it was, even if that is no JSON.
    /// </summary>
    [Theory]
    [InlineData("""{"a":"1"}""", """{"a":"0","b":2}""", """{"a":"1","b":2}""")]
    [InlineData("""{"a":"1"}""", "{broken", """{"a":"1"}""")]
    [InlineData("{}", "untouched", "untouched")]
    [InlineData("{broken", "untouched", "untouched")]
    public void What_the_last_launch_found_out_about_age_is_there_when_live_ops_starts(string cached, string stored, string expected)
    {
        using var game = HeadlessGame.Start();
        game.Game.Settings.SetText("KRN_AV_FullPayload_Cache", cached);
        game.Game.Settings.SetText("KRN_LiveOps_Attributes", stored);
        AgeVerificationLiveOpsInitShim.SeedBeforeInit();
        Assert.Equal(expected, game.Game.Settings.GetText("KRN_LiveOps_Attributes"));
    }

    /// <summary>
    /// Round 40 is on the list set below and 41 is not. The other rows change one condition each: a
    /// lost round or an earlier prompt is enough to prevent the request.
    /// </summary>
    [Theory]
    [InlineData(40, true, false, true)]
    [InlineData(40, false, false, false)]
    [InlineData(41, true, false, false)]
    [InlineData(40, true, true, false)]
    public void A_review_is_asked_for_after_chosen_rounds_that_were_won(int round, bool won, bool shownBefore, bool asked)
    {
        using var game = HeadlessGame.Start();
        SDKCore.RemoteConfig.SetLocalOverrides("""{ "prompt_for_review_after_hands": [3, 40] }""");
        if (shownBefore) game.Game.Settings.SetInt("Blackjack_ReviewPromptShown", 1);
        Assert.Equal(asked, RateUsController.CanShowPrompt(round, won));
    }
}
