/*
 * Checks how addresses that open the game become name and value pairs for listeners. One test
 * covers the address the game was started with, which waits for a listener; the other covers
 * addresses that arrive while the game runs and are first resolved through Adjust. Both feed the
 * simulated device, run the game so that the answer can arrive, and compare what the listeners
 * heard.
 */
using System.Collections.Specialized;
using Engine;
using Kestrune.Deeplinks;
using Platform;
using Xunit;

namespace Tests.Sdk;

public sealed class DeeplinksTests
{
    [Fact]
    public void The_address_that_started_the_game_goes_to_the_first_who_asks()
    {
        using var game = HeadlessGame.Start(setup => setup with { LaunchAddress = "blackjack://open?table=Library" });
        var links = new Deeplinks(new SentEvents());
        var (first, second) = (new List<string?>(), new List<string?>());

        links.DeepLinkActivated += values => first.Add(values["table"]);
        game.Run(seconds: 1);
        // The first listener has already used up the starting address, so this one hears only what
        // arrives later.
        links.DeepLinkActivated += values => second.Add(values["table"]);
        game.Run(seconds: 1);
        Assert.Equal(["Library"], first);
        Assert.Empty(second);

        game.Game.Device.TakeAddress("blackjack://open?table=Terrace");
        game.Run(seconds: 1);
        Assert.Equal(["Library", "Terrace"], first);
        Assert.Equal(["Terrace"], second);
    }

    /// <summary>
    /// An expected null means that no listener is called, while an empty text means a call with no
    /// values. In the first case the plus becomes a space, %21 becomes an exclamation mark, and the
    /// repeated name keeps both its values.
    /// </summary>
    [Theory]
    [InlineData("https://example.com/open?name=two+words%21&chips=5&chips=6", "name=two words!;chips=5,6")]
    [InlineData("blackjack://open", "")]
    [InlineData("/etc/hosts?name=file", null)]
    [InlineData("not an address", null)]
    public void A_link_becomes_its_values_on_the_main_thread_or_is_dropped(string resolved, string? expected)
    {
        using var game = HeadlessGame.Start();
        Adjust.ResolvedLink.Value = resolved;
        // The answer comes from a foreign thread, so the thread check in the listener holds only
        // if the link is brought back to the main thread.
        Adjust.AnswersFromOtherThread.Value = true;
        var sent = new SentEvents();
        var heard = new List<string>();
        var thread = Environment.CurrentManagedThreadId;
        new Deeplinks(sent).WarmDeepLinkActivated += values =>
        {
            Assert.Equal(thread, Environment.CurrentManagedThreadId);
            heard.Add(Text(values));
        };

        game.Game.Device.TakeAddress("https://short.example/1");
        game.Run(seconds: 1);
        Assert.Equal(expected == null ? [] : [expected], heard);
        // The opening is reported once with the resolved text, even when the link itself is
        // dropped.
        var opened = Assert.Single(sent.Events);
        Assert.Equal(("DeepLink_Opened", resolved, "deeplink"), (opened.Name, opened.Payload!["details"], opened.Data["screen_name"]));
        Assert.DoesNotContain(game.Lines, line => line.Kind == JournalKind.Exception);
    }

    /// <summary>
    /// The indexer of NameValueCollection joins the values of a repeated name with commas, hence
    /// "chips=5,6".
    /// </summary>
    static string Text(NameValueCollection values) => string.Join(';', values.AllKeys.Select(name => $"{name}={values[name]}"));
}
