/*
 * Checks the client's traffic with the live-ops server: the init call and its repetition, the
 * queue of triggers and attributes, the catalogue, and the reading of odd answers. Tests queue
 * troubles by address on the server of an OnlineGame, start a client with Started, and advance the
 * game's time, because calls progress only while the game runs. KillAndRestart ends a client's
 * life but leaves the device's storage, so a new client started afterwards shows what was kept.
 */
using Backend;
using Engine;
using KestRune.LiveOps;
using Newtonsoft.Json.Linq;
using Tests.Sdk.Server;
using Xunit;

namespace Tests.Sdk.Live;

public sealed class LiveOpsTests : IDisposable
{
    const string Init = "/v2/init";
    const string Campaigns = "/campaigns";
    const string Catalog = "/v1/catalog";

    readonly OnlineGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_init_call_is_repeated_ever_more_slowly_and_everything_else_waits_for_it()
    {
        // Each of these fails the call, even status 200, since it brings no content. The waits
        // grow by a second each time, 1, 2 and 3, which puts the tries at seconds 0, 1, 3 and 6.
        game.Server.Disturb(Init, Trouble.NoConnection, Trouble.Status(200), Trouble.Status(503));
        var client = Started(out var init);
        // Triggered before the init call has succeeded, this has to wait and goes out right after
        // the fourth try.
        client.Trigger("app_install", null);
        game.Run(seconds: 5);
        Assert.False(init.IsCompleted);
        game.Run(seconds: 3);

        Assert.True(init.IsCompletedSuccessfully);
        Assert.Equal([("/init", 0), ("/init", 1), ("/init", 3), ("/init", 6), (Campaigns, 6)],
            game.Requests.Select(each => (each.Endpoint, (int)each.Seconds)));
        Assert.Equal(
            ("android", "3.7.0-rc.4", "00:00:00"),
            (game.Requests[0]["platform"], game.Requests[0]["sdk_version"], game.Requests[0]["utc_offset"]));
        Assert.Contains("\"triggers\":[{\"key\":\"app_install\",\"arguments\":{}}]", game.Requests[^1].Text);
    }

    /// <summary>
    /// With 16 seconds, a later try must be given enough time for the answer to arrive by second
    /// 40. With an hour, all five delayed tries must be given up, so that the sixth, which is not
    /// delayed, gets through by second 250.
    /// </summary>
    [Theory]
    [InlineData(16, 40)]
    [InlineData(3600, 250)]
    public void A_slow_server_gets_more_time_at_the_next_try_but_no_call_hangs_for_long(double answersAfter, double reachedAfter)
    {
        game.Server.Disturb(Init, [.. Enumerable.Repeat(Trouble.Delay(TimeSpan.FromSeconds(answersAfter)), 5)]);
        Started(out var init);
        game.Run(reachedAfter);
        Assert.True(init.IsCompletedSuccessfully);
    }

    /// <summary>
    /// Only an address with a host of its own is taken over; an empty one leaves the old host. On
    /// Unix-like systems .NET reads /etc/passwd as an absolute file address, so being absolute is
    /// not enough.
    /// </summary>
    [Theory]
    [InlineData("https://other.example/", "other.example")]
    [InlineData("", "liveops.staging.kestrune.example")]
    [InlineData("/etc/passwd", "liveops.staging.kestrune.example")]
    public void The_first_answer_may_name_another_server(string named, string asked)
    {
        Uri? last = null;
        game.Server.Received += request => last = request.Address;
        game.Server.Disturb(Init, Trouble.Answer(ServerAnswer.Json(new { debug = new { base_host_override = named } })));
        var client = Started(out _);
        game.Run(seconds: 1);

        Assert.True(game.ResultOf(client.LoadShopAsync()).RequestWasSuccessful);
        Assert.Equal($"https://{asked}/api/v1/catalog", last!.AbsoluteUri);
    }

    /// <summary>
    /// Parts that cannot be read are dropped one by one. In the last case null, the odd id and the
    /// bare 7 go, and event 3 stays.
    /// </summary>
    [Theory]
    [InlineData("""{ "debug": "x" }""", "")]
    [InlineData("""{ "catalog": 7 }""", "")]
    [InlineData("""{ "events": "none" }""", "")]
    [InlineData("""{ "events": [null, { "event_id": "odd" }, { "event_id": 3 }, 7] }""", "3")]
    public void An_odd_first_answer_takes_neither_the_shop_nor_the_other_events_away(string answer, string events)
    {
        game.Server.Disturb(Init, Trouble.Answer(ServerAnswer.Json(JObject.Parse(answer))));
        var client = Started(out var init);
        game.Run(seconds: 0.5);
        Assert.True(init.IsCompletedSuccessfully);
        Assert.True(game.ResultOf(client.LoadShopAsync()).RequestWasSuccessful);
        // With the address for events failing, the load can return only what the init answer
        // brought.
        game.Server.Disturb("/events/current", Trouble.NoConnection);
        Assert.Equal(events, string.Join(' ', game.ResultOf(client.LoadEvents())?.Events?.Select(static each => each.Id) ?? []));
    }

    [Fact]
    public void Triggers_and_attributes_outlast_a_kill_and_arrive_once_and_in_order()
    {
        // With the init call unanswered nothing can be sent, so the attribute and both triggers
        // exist only in what the client has kept when the game is killed.
        game.Server.Disturb(Init, Trouble.Silence);
        var client = Started(out _);
        client.SetAttribute("current_level", 15);
        client.Trigger(new AppInstallTrigger(7));
        client.Trigger(new CreativesReceivedTrigger([5, 9]));
        game.Run(seconds: 2);

        game.KillAndRestart();
        // The first sending fails and has to be repeated in this second life. The third life then
        // shows whether anything already delivered is sent again: two triggers in the old order
        // mean that nothing was.
        game.Server.Disturb(Campaigns, Trouble.Status(500));
        client = Started(out _);
        game.Run(seconds: 3);
        Assert.Equal("terrace", client.Shop!.ConfigRef);
        game.KillAndRestart();
        client = Started(out _);
        game.Run(seconds: 3);

        Assert.Equal(["app_install", "creative_received"], game.Server.LiveOps.Audience.All[0].Triggers.Select(each => (string?)each["key"]));
        // What has arrived is no longer pending, so the attribute must be gone as well.
        Assert.Empty(client.LiveOpsUser.Attributes);
    }

    [Fact]
    public void A_trigger_is_sent_in_whichever_frame_of_a_flush_it_comes_and_the_catalogue_waits_for_it()
    {
        var client = Started(out _);
        game.Run(seconds: 1);
        // The late trigger comes 0 to 11 frames after the first, so that it falls before, during
        // and after the sending of the first. The catalogue may depend on triggers, so once it is
        // loaded the late one must have been answered.
        for (var frames = 0; frames < 12; frames++)
        {
            client.Trigger("first", null);
            game.Run(frames / 60.0);
            var late = client.Trigger("late", null);
            game.ResultOf(client.LoadShopAsync());
            Assert.True(late.Task.IsCompleted);
        }
    }

    [Fact]
    public void An_attribute_that_changes_on_the_way_stays_pending_until_the_account_changes()
    {
        var client = Started(out _);
        game.Run(seconds: 1);
        client.SetAttribute("same", 5);
        client.SetAttribute("changed", 5);
        var loading = client.LoadShopAsync();
        // The number is the same, but a boxed long does not equal a boxed int, so this counts as a
        // change made while the old value is on its way. The answer may clear only what was really
        // sent, and changed stays pending.
        client.SetAttribute("changed", 5L);
        game.ResultOf(loading);
        client.SetUserId("first");
        // Neither naming the first user nor repeating the same id drops what is pending. Going
        // from that user to none does.
        client.SetUserId("first");
        Assert.Equal(["changed"], client.LiveOpsUser.Attributes.Keys);

        client.SetUserId(null);
        Assert.Empty(client.LiveOpsUser.Attributes);
    }

    [Fact]
    public void The_catalogue_of_the_last_visit_stands_in_while_the_server_is_away_and_no_token_is_logged()
    {
        var client = Started(out _);
        game.Run(seconds: 1);
        // The sections are of the wrong type, so the answer cannot be used. The error should name
        // the field of the token but not show its value.
        game.Server.Disturb(Catalog, Trouble.Answer(ServerAnswer.Json(new { catalog = new { sections = 1, intent_jwt = "eyJ.x.y" } })));
        var failed = game.ResultOf(client.LoadShopAsync());
        Assert.False(failed.RequestWasSuccessful);
        Assert.Contains(game.Lines, line => line.Kind == JournalKind.Error && line.Text.Contains("intent_jwt"));
        Assert.DoesNotContain(game.Lines, line => $"{line}".Contains("eyJ"));

        game.KillAndRestart();
        game.Server.Disturb(Init, Trouble.Silence);
        // Even a failed load hands out a shop. Comparing the serialized forms shows that the one
        // kept on the device equals the one the failed load returned before the kill.
        var kept = game.ResultOf(Started(out _).LoadShopAsync());
        Assert.False(kept.RequestWasSuccessful);
        Assert.Equal(KestRune.JSON.Serialize(failed.Shop), KestRune.JSON.Serialize(kept.Shop));
        Assert.Contains("chips.case.sale", kept.Shop!.StoreProductIds);
    }

    [Fact]
    public void A_handler_that_throws_holds_up_nobody()
    {
        var client = Started(out _);
        game.Run(seconds: 1);
        var locator = client.ServiceLocator;
        var creator = locator.GetService<ILiveOpsRequestCreator<LiveOpsRequest>>();
        // The creator built on null makes the sending of the first trigger throw. The working one
        // is put back straight after the call, so exactly one exception is expected.
        locator.RegisterService<ILiveOpsRequestCreator<LiveOpsRequest>>(new LiveOpsRequestCreator(null!));
        var first = client.Trigger("first", null);
        locator.RegisterService(creator);

        Assert.True(game.ResultOf(client.LoadShopAsync()).RequestWasSuccessful);
        Assert.Single(game.Lines, line => line.Kind == JournalKind.Exception);
        client.Trigger("second", null);
        // The first trigger was not lost with the exception; it is sent later and its task ends
        // with true.
        Assert.True(game.ResultOf(first.Task));
    }

    [Fact]
    public void A_payment_is_followed_by_its_chests()
    {
        var client = Started(out _);
        game.Run(seconds: 1);
        var chest = client.Shop!.ItemsOf("extras").First(item => item.PriceType == PriceType.PriceInGame);
        var proxy = new TriggersFacadeProxy(client.ServiceLocator.GetService<ITriggersFacade>());
        // The caller sends the payment alone. The proxy adds the trigger for the chest in the
        // item, and both must travel in one request with the payment first.
        game.ResultOf(proxy.SendTrigger(new ShopItemPaymentSuccessTrigger("extras", chest, "t1", 4)).Task);

        Assert.Contains(
            """[{"key":"payment_success","arguments":{"price":5000.0,"section":"extras","transaction_id":"t1","catalog_product_id":4}},"""
            + """{"key":"gacha_chest_received","arguments":{"chest_uid":"bronze_chest","quantity":1}}]""",
            game.Requests[^1].Text);
    }

    /// <summary>
    /// Unknown or mistyped kinds of price, sale and rounding are tolerated, and item b stays. A
    /// payload that is plain text, a percentage too large for its type, a null row or an id that is
    /// an object costs b its place, but never its neighbours a and c.
    /// </summary>
    [Theory]
    [InlineData("""{"product_id":"b","price_type":"store_product"}""", "a b c")]
    [InlineData("""{"product_id":"b","price_type":"barter","sale_type":null,"sale":{"items_rounding_type":"up"},"new":[]}""", "a b c")]
    [InlineData("""{"product_id":"b","price_type":[1],"sale_type":1e99,"sale":{"items_rounding_type":{"up":1},"percents":50}}""", "a b c")]
    [InlineData("""{"product_id":"b","product":{"content":[{"payload":null},{"payload":{"x":[1]}}]}}""", "a b c")]
    [InlineData("""{"product_id":"b","product":{"content":[{"payload":"text"}]}}""", "a c")]
    [InlineData("""{"product_id":"b","sale":{"percents":99999999999999999999999}}""", "a c")]
    [InlineData("""{"product_id":"b","position":{"row":null}}""", "a c")]
    [InlineData("""{"product_id":{}}""", "a c")]
    [InlineData("null", "a c")]
    [InlineData("7", "a c")]
    public void An_item_that_makes_no_sense_costs_only_itself(string item, string left)
    {
        const string sold = """ "price_type":"store_product","price":{"store_product_id":"x"} """;
        // The shop around the items is odd too: an id out of range, a date that is none, and
        // sections that are null, a number or without items. None of this may stop general from
        // being read.
        var shop = KestRune.JSON.Deserialize<Shop>($$"""
            {"id":1e99,"preset":{"valid_to":"soon"},"sections":{"gone":null,"odd":3,"empty":{"items":null},"general":{"items":[
            {"product_id":"a",{{sold}} },{{item}},{"product_id":"c",{{sold}},"sale":{"price":{"store_product_id":"y"} } }] } } }
            """)!;

        Assert.Equal(left, string.Join(' ', shop.ItemsOf("general").Select(each => each.ProductId)));
        // Both a and c are sold as x, which is listed once, and y comes from the sale on c.
        Assert.Equal(["x", "y"], shop.StoreProductIds);
    }

    /// <summary>
    /// Starts a client without waiting for its init call, whose task the caller gets. The install
    /// id is the same each time, so a client started after a kill is the same player to the server.
    /// </summary>
    static LiveOpsClient Started(out Task init)
    {
        var client = new LiveOpsClient { DebugLogsEnabled = true };
        init = client.Init("install");
        return client;
    }
}
