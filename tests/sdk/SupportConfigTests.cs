/*
 * Checks the mail address that SendEmailToSupport builds, by catching it in the device's OpenWith
 * hook instead of opening a mail program.
 */
using Engine;
using KestRune;
using Xunit;

namespace Tests.Sdk;

public sealed class SupportConfigTests
{
    [Theory]
    [InlineData(null, "?subject=Blackjack%3A%20help&body=")]
    [InlineData("Lost chips", "?subject=Lost%20chips&body=")]
    [InlineData("", "?body=")]
    public void A_letter_to_support_leaves_room_for_the_player_above_the_facts(string? title, string start)
    {
        using var game = HeadlessGame.Start(setup => setup with { AppVersion = "2.3.4", BuildNumber = 1234 });
        var opened = "";
        game.Game.Device.OpenWith = address => opened = address.AbsoluteUri;

        // No title gives the standard subject, whereas an empty one drops the subject altogether.
        SupportConfig.Instance!.SendEmailToSupport(title);
        Assert.StartsWith($"mailto:{SupportConfig.Instance.SupportEmail}{start}%0A%0A%0A____", opened);
        // The subjects hold no line break, so the first %0A marks the start of the body, which is
        // unescaped to compare readable lines.
        var body = Uri.UnescapeDataString(opened[opened.IndexOf("%0A", StringComparison.Ordinal)..]);
        Assert.Contains("\nVersion: 2.3.4 (1234)\nIDFA: 00000000-0000-0000-0000-000000000000\nIDFV: ", body);
        Assert.Contains($"\nUser: {SDKCore.GameServer.ExternalId}\nLanguage: English\nRegion: en-US\nTimeZone: ", body);
        Assert.EndsWith("\nScreen: 1280x800 96 dpi\n", body);
    }
}
