/*
 * Checks the top bar at the table of a played game: its place below a safe area, the dot and the
 * language of its quest buttons, and the order of level celebrations. Each test gets a fresh game,
 * started with the safe area as an argument, and Bar searches the scenes anew at each use.
 */
using System.Numerics;
using Blackjack;
using Engine;
using Xunit;

namespace Tests.Screens;

public sealed class TopBarAtTheTableTests : IDisposable
{
    const int Notch = 120;

    readonly PlayedGame game = new(arguments: ["--safe_area_top", $"{Notch}"]);

    UITopBar Bar => game.Headless.Game.Scenes.FindFirst<UITopBar>()!;

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_bar_stays_right_below_a_notch_when_the_window_turns()
    {
        foreach (var (width, height, margin) in new[] { (1600, 1000, 22), (900, 1600, 30) })
        {
            game.Headless.Resize(width, height);
            game.Run(0.2);
            var corners = new Vector3[4];
            Bar.ShopButton.Object.Place().GetWorldCorners(corners);
            // Heights count from the bottom and corner 2 is the top right, so the upper edge is
            // expected at 1000 - 120 - 22 = 858 in the wide window and at 1600 - 120 - 30 = 1450
            // in the tall one.
            Assert.Equal(height - Notch - margin, corners[2].Y, tolerance: 1f);
        }
    }

    [Fact]
    public void The_quests_wear_their_dot_only_while_there_is_news()
    {
        foreach (var news in new[] { false, true })
        {
            Bar.UpdateQuestButtons(visible: true, unlocked: true, hasNotification: news);
            Assert.Equal(news, Bar.QuestsButton.Find("Dot")!.ActiveInTree);
        }
    }

    [Fact]
    public void The_locked_quests_speak_the_language_of_the_moment()
    {
        Localization.SetLanguage("French");
        Assert.StartsWith("Dès le niveau", Bar.LockedQuestsButton.Find("Tooltip")!.Get<IShowsText>()!.Text, StringComparison.Ordinal);
    }

    [Fact]
    public void Levels_that_come_during_a_celebration_wait_for_their_turn()
    {
        var told = new List<bool>();
        Bar.XpFillAnimationProgressing += told.Add;
        var profile = BlackjackApplication.Instance.PlayerProfile;
        profile.SetDebugLevel(2);
        game.Run(2);
        // Level 3 comes while level 2 is still being celebrated, so its popup has to wait until
        // the first is closed.
        profile.SetDebugLevel(3);

        foreach (var level in new[] { 2, 3 })
        {
            game.Run(4);
            var popup = Assert.Single(game.Headless.Game.Scenes.All<LevelUpRewardScreen>(alsoInactive: true));
            Assert.Contains(popup.Object.GetBelow<IShowsText>(), shown => shown.Text == $"{level}");
            // Still a single true at the second popup: the two levels count as one celebration,
            // and false is told only after the last popup is gone.
            Assert.Equal([true], told);
            game.Headless.Play("key Escape");
        }

        game.Run(4);
        Assert.Equal([true, false], told);
    }
}
