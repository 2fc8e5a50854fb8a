/*
 * Gives addresses to OpenAddress while OpenWith only records them, so nothing is really opened.
 * Web and mail addresses must arrive unchanged and return true; file addresses, paths and options
 * must return false and never reach OpenWith.
 */
using Engine;
using Xunit;

namespace Tests.Files;

public sealed class OpeningAddressesTests
{
    [Theory]
    [InlineData("https://example.com/terms?a=1&b=2", true)]
    [InlineData("mailto:help@example.com", true)]
    [InlineData("file:///usr/bin/env", false)]
    [InlineData("C:\\Windows\\notepad.exe", false)]
    [InlineData("/usr/bin/env", false)]
    [InlineData("--help", false)]
    public void Only_pages_and_letters_leave_the_game(string address, bool opens)
    {
        using var game = HeadlessGame.Start();
        var opened = new List<string>();
        game.Game.Device.OpenWith = uri => opened.Add(uri.AbsoluteUri);

        Assert.Equal(opens, game.Game.Device.OpenAddress(address));
        Assert.Equal(opens ? [address] : [], opened);
    }
}
