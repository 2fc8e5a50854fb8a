/*
 * Opens the settings page twice, allows notifications and expects a single Close to leave no page,
 * so a repeated Open must not stack a second one.
 */
using Engine;
using KestRune;
using Xunit;

namespace Platform.Tests;

public sealed class SettingsPageTests
{
    [Fact]
    public void A_player_can_allow_again_what_was_forbidden()
    {
        using var game = HeadlessGame.Start();
        OpenNativeSettings.Open();
        OpenNativeSettings.Open();
        game.Play("""
            tap Notifications
            tap Close
            wait 1
            """);
        Assert.True(NotificationPermission.IsGiven);
        Assert.Null(game.Game.Scenes.FindFirst<SettingsPage>());
    }
}
