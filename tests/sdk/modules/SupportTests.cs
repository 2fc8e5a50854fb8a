/*
 * Drives the support desk as a player would: open it, type, send, and read the title or the
 * complaint under a field. The game talks to a test server that can spoil answers, so the tests
 * can compare what the player is told with what the server has kept. Two tests work below the
 * windows, on the custom fields and on the server's file.
 */
using Backend;
using Engine;
using KestRune;
using KestRune.Zendesk;
using Platform;
using Tests.Sdk.Server;
using Xunit;

namespace Tests.Sdk.Modules;

public sealed class SupportTests : IDisposable
{
    readonly OnlineGame game = new("--own_server", "http://localhost:47800");

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_request_is_kept_once_with_its_hidden_fields_and_the_player_hears_the_truth()
    {
        // The troubles are met in this order by the first two requests that reach the server: a
        // page with status 200 that is no receipt, then an answer that gets lost. The third try
        // goes through.
        game.Server.Disturb("/support/requests", Trouble.Answer(new(200, "<html>"u8.ToArray())), Trouble.LostAnswer);
        ZendeskManager.OpenHelpCenter();
        game.Play("tap WriteToSupport\ntap Send\nwait 0.1");
        Assert.Equal("Please write a few words first.", Field("Message").Complaint);

        game.Play("tap Message\ntype Where are my chips?\ntap Email\ntype nobody\ntap Send\nwait 0.1");
        Assert.NotNull(Field("Email").Complaint);

        Field("Email").Text = "me@example.org";
        // Leaves the form, reads an article and returns; the second Send works only because
        // message and address were kept.
        game.Play("tap Send\nwait 0.5\ntap Back\ntap HelpChips\nkey Escape\ntap WriteToSupport\ntap Send\nwait 0.5");
        Assert.StartsWith("That didn’t go through", Field("Message").Complaint);

        game.Play("tap Send\nwait 0.5\nexpect Title Request 1 saved");
        Assert.Contains("Nobody else has received it", game.Running.Scenes.Find("Text")!.Get<Label>()!.Text);
        // Sending again after a lost answer must not store the request twice.
        var kept = Assert.Single(game.Server.Support.All);
        Assert.Equal(("Where are my chips?", "me@example.org"), (kept.Message, kept.Email));
        Assert.Equal((10, SDK.GameServer.ExternalId, "English"), (kept.Fields.Count, kept.Fields[1001], kept.Fields[1010]));

        game.Play("tap Done\ntap Close\nwait 0.5");
        Assert.False(ZendeskManager.IsZendeskOpen);
        Assert.Empty(game.Lines);
    }

    /// <summary>
    /// The server has already heard the first version when its answer is lost, so the second try
    /// has to bring the longer text and not be dismissed as a repeat.
    /// </summary>
    [Fact]
    public void Words_that_are_added_before_the_second_try_arrive_too()
    {
        game.Server.Disturb("/support/requests", Trouble.LostAnswer);
        ZendeskManager.OpenSupport();
        game.Play("tap Message\ntype My chips\ntap Send\nwait 0.5\ntap Message\nkey Enter\ntype Please!\ntap Send\nwait 0.5");
        Assert.Equal("My chips\nPlease!", game.Server.Support.All[^1].Message);
    }

    [Fact]
    public void A_request_can_be_corrected_but_not_while_something_else_has_the_keys()
    {
        ZendeskManager.OpenSupport();
        // abc loses its last letter to Backspace and its first to Delete, which leaves b. Copying
        // works without a selection, so pasting makes bb.
        game.Play("tap Message\ntype abc\nkey Backspace\nkey Home\nkey Delete\nexpect Message b");
        game.Play("key Command+C\nkey Command+V\nexpect Message bb");

        // Another canvas takes the keys, and from then on typing must not reach the field.
        game.Running.Input.HoldKeys(SceneObject.Create("Ad").Add<Canvas>());
        game.Play("wait 0.1\nkey Delete\ntype x\nexpect Message bb");
    }

    [Fact]
    public void Opening_again_replaces_the_desk_and_a_failed_start_shows_it_all_the_same()
    {
        ZendeskManager.OpenHelpCenter();
        game.Run(seconds: 0.5);
        // Set between the two openings, so only the second start fails.
        ZendeskMain.Outcome.Value = ZendeskMain.Status.Failed;
        ZendeskManager.OpenSupport();
        game.Play("wait 0.5\nexpect Title Write to support");
        Assert.True(ZendeskManager.IsZendeskOpen);
        Assert.Single(game.Running.Scenes.All<SystemWindow>());
        Assert.EndsWith("Current status is Failed", Assert.Single(game.Lines).Text);

        game.Play("key Escape\nwait 0.5");
        Assert.False(ZendeskManager.IsZendeskOpen);
    }

    /// <summary>
    /// Subject is on the ignored list, "user" differs in case, and Device has no id or one that
    /// isn't a number. A third column is passed over, and ids may exceed an int.
    /// </summary>
    [Fact]
    public void Only_known_fields_with_an_id_are_filled()
    {
        var facts = new Dictionary<string, string> { ["Subject"] = "s", ["User"] = "u", ["OS"] = "o", ["Device"] = "d" };
        var fields = CustomFields.Build(
            "Subject,1\r\n\r\nUser,9000000000,more\r\nuser,3\r\nDevice\r\nDevice,x\r\nOS,5\r\n", facts, ZendeskManager.IgnoredFields);
        Assert.Equal(new() { [9_000_000_000] = "u", [5] = "o" }, fields);
    }

    [Fact]
    public void A_request_outlives_the_server()
    {
        var file = Path.Combine(game.Running.Device.DataFolder, "server.json");
        var request = new ServerRequest("POST", new("http://localhost/api/support/requests"), """{"key":"k","message":"Hello"}"""u8.ToArray());
        game.ResultOf(new LocalServer(file).Answer(request));
        // A second server object on the same file finds the request, so it was written by the time
        // the answer was given.
        Assert.Equal("Hello", Assert.Single(new LocalServer(file).Support.All).Message);
    }

    /// <summary>
    /// Looked up anew on each call, because the form is rebuilt when the player leaves it and
    /// returns.
    /// </summary>
    TextInput Field(string name) => game.Running.Scenes.Find(name)!.Get<TextInput>()!;
}
