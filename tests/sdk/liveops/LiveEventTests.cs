/*
 * Checks how live events are loaded, kept on the device and refreshed, and how the chests among
 * their rewards are opened. Each test queues troubles for the init call or for an address, then
 * loads events or opens chests through the client of a HostedGame. Chests fetches the signed
 * tokens that the opening tests send back, so those tests need the sample events to be on offer.
 */
using Backend;
using KestRune.LiveOps;
using Newtonsoft.Json.Linq;
using Xunit;

namespace Tests.Sdk.Live;

public sealed class LiveEventTests : IDisposable
{
    const string Current = "/events/current";

    readonly HostedGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void While_the_server_is_away_the_kept_events_stand_in_and_one_refresh_goes_on_asking()
    {
        game.Ask("events");
        game.Server.Disturb("/v2/init", Trouble.NoConnection);
        game.KillAndRestart();
        var kept = Assert.Single(game.ResultOf(game.Client.LoadEvents())!.Events!);
        // The token is still taken, so the init call has not succeeded yet and the event can only
        // be the kept one.
        Assert.False(game.Client.InitializationRequestHandler.RequestToken.Free);
        Assert.Equal(("""{"room":"library"}""", 4), (kept.ParametersModel!.Payload, kept.Activities.Length));

        game.Run(seconds: 2);
        game.Server.Disturb(Current, Trouble.NoConnection, Trouble.Status(500), Trouble.NoConnection);
        Assert.Single(game.ResultOf(game.Client.LoadEvents())!.Events!);
        Assert.Single(game.ResultOf(game.Client.LoadEvents())!.Events!);
        game.Run(seconds: 6);
        // Three troubles and the first good answer make four requests. The second load joined the
        // refresh already under way and added none.
        Assert.Equal(4, game.Requests.Count(request => request.Path.EndsWith(Current, StringComparison.Ordinal)));
    }

    [Fact]
    public void Without_kept_events_a_load_waits_for_those_of_the_init_call()
    {
        // The unknown activity is dropped without taking the event or its race with it.
        var answer = JObject.Parse("""{"events":[{"event_id":7,"activities":[{"type":"newer_kind"},{"type":"race"}]}]}""");
        game.Server.Disturb("/v2/init", Trouble.NoConnection, Trouble.Answer(ServerAnswer.Json(answer)));
        game.KillAndRestart();

        var only = Assert.Single(game.ResultOf(game.Client.LoadEvents())!.Events!);
        Assert.Equal((7, ActivityType.Race), (only.Id, Assert.Single(only.Activities).Type));
    }

    [Fact]
    public void Chests_are_opened_once_however_often_the_call_is_repeated_and_a_forged_one_never()
    {
        // Logging must be on for the search for tokens at the end to mean anything.
        game.Client.DebugLogsEnabled = true;
        var chests = Chests();
        Assert.Null(game.ResultOf(game.Client.OpenChestAsync([new() { ChestJwt = chests[2].ChestJwt + "x" }], repeatUntilSuccess: false)));

        // The lost answer leaves the client not knowing whether the chests were opened, and the
        // third try succeeds. Quantities of 1 show that repeating did not open them twice.
        game.Server.Disturb("/open_chests", Trouble.LostAnswer, Trouble.Status(500));
        var album = game.ResultOf(game.Client.OpenChestAsync(chests[..2], repeatUntilSuccess: true))!.Events![0].Activities[1].Collection!;

        Assert.Equal([("jack", 1u), ("queen", 1u)], album.GetNewCards().Select(card => (card.AssetKey, card.Quantity)));
        Assert.Equal([chests[1].ChestJwt, chests[0].ChestJwt], JObject.Parse(game.Requests[^1].Text).SelectTokens("..chest_jwt").Values<string>());
        // A signed token starts with eyJ, the Base64 form of an opening brace and quote.
        Assert.DoesNotContain(game.Headless.Lines, line => line.Text.Contains("eyJ"));
    }

    [Fact]
    public void Overlapping_calls_each_end_with_their_own_chest_opened_and_a_forged_one_holds_up_none()
    {
        var chests = Chests();
        game.Server.Disturb("/open_chests", Trouble.Delay(TimeSpan.FromSeconds(1)), Trouble.Status(500));
        var calls = Array.ConvertAll(chests, chest => game.Client.OpenChestAsync([chest], repeatUntilSuccess: true));
        game.ResultOf(Task.WhenAll(calls));

        var forged = game.Client.OpenChestAsync([new() { ChestJwt = "forged" }], repeatUntilSuccess: true);
        // A call without chests opens nothing and brings the current album. It must finish while
        // the forged call is still repeating, and three cards for three chests show that none was
        // opened twice.
        var album = game.ResultOf(game.Client.OpenChestAsync([], repeatUntilSuccess: true))!.Events![0].Activities[1].Collection!;
        Assert.Equal((3, false), (album.Cards!.Sum(card => (int)card.Quantity), forged.IsCompleted));
    }

    ChestRequestModel[] Chests()
    {
        game.Ask("events");
        var goals = game.ResultOf(game.Client.LoadEvents())!.Events![0].Activities[0].Objective!.ObjectiveGoals!;
        // The payload of a reward is itself JSON text, so it is parsed again to reach the token.
        return [.. goals.Select(goal => new ChestRequestModel { ChestJwt = (string?)JObject.Parse(goal.Rewards![0].Payload!)["chest_jwt"] })];
    }
}
