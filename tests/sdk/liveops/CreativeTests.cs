/*
 * Drives creatives from the server's samples to the screen and back: offers, sequences, piggy
 * banks and lasting creatives. Most tests change a sample or queue troubles for an address, ask
 * for a kind, tap controls by name, and then compare the shown text, the triggers the server heard
 * and the complaints in the log. Each test has a HostedGame of its own, so changed samples and
 * queued troubles do not leak. Troubles are spent in order, one for each matching request, and
 * must be queued before the request they are meant for. Another and Next fetch a creative that the
 * host leaves unshown.
 */
using System.Runtime.CompilerServices;
using Backend;
using Blackjack.Look;
using Engine;
using KestRune.LiveOps;
using KestRune.LiveOps.CreativeContainers;
using Newtonsoft.Json.Linq;
using Xunit;

namespace Tests.Sdk.Live;

public sealed class CreativeTests : IDisposable
{
    readonly HostedGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Nobody_gets_a_sample_unasked()
    {
        // Waiting for the trigger's task means the server has answered, so the empty lists below
        // are not just lists read too early.
        game.ResultOf(game.Client.Trigger(new AppOpenTrigger()).Task);

        Assert.Empty(game.ResultOf(game.Client.LoadPiggyBankCreativesAsync()));
        Assert.Empty(game.ResultOf(game.Client.LastingCreativeLoader.LoadLastingCreatives()));
        Assert.Empty(game.ResultOf(game.Client.LoadEvents())!.Events!);
        Assert.Empty(game.Client.Creatives);
    }

    [Fact]
    public void An_offer_is_shown_bought_followed_and_closed()
    {
        game.Ask("offer");
        var creative = Assert.Single(game.Client.Creatives);
        Assert.Equal(["chips.stack", "chips.case", "chips.case.sale"], creative.StoreProductIds!);
        Assert.Equal(
            ["More chips", "$4.99", "50%", "", "$19.99", "", "$24.99", ""],
            new[] { "Title", "BuyMore", "MoreBadge", "MorePriceBefore", "BuyCheaper", "CheaperBadge", "CheaperPriceBefore", "CheaperBefore" }
                .Select(game.Shown));
        Assert.Equal(($"{20_000:N0}", $"{30_000:N0}"), (game.Shown("MoreBefore"), game.Shown("MoreChips")));
        var container = game.Host.Object.GetBelow<LiveOpsPopupComponent>()[0].GetLayout().OfType<ContainerManifest>().Single();
        Assert.Equal(["more", "more_picture", "cheaper", "cheaper_picture"], container.Components.Select(each => each.InternalName));

        // The refused purchase must leave no trace: Bought ends with the one product 104, and the
        // triggers name cheaper but not more.
        game.Host.Sells = false;
        game.Tap("BuyMore");
        game.Host.Sells = true;
        game.Tap("BuyCheaper");
        game.Tap("ToShop");
        game.Tap("Close");

        Assert.Equal("104", Assert.Single(game.Host.Bought).ProductId);
        Assert.Equal("Asked to open: shop", game.Shown("News"));
        Assert.Equal(["creative_received [1]", "creative_action 1 cheaper", "creative_action 1 shop", "creative_action 1 close"], game.Triggers);
        // Closing has to take the popup off the screen and also release the bundle file, so both
        // halves must be false.
        Assert.False(game.Sees("Offer") || creative.LiveOpsFile.Loaded);
        Assert.Empty(game.Client.Creatives);
        Assert.Empty(game.Complaints);
    }

    [Fact]
    public void A_sequence_goes_on_from_where_the_server_had_it_and_from_its_own_count_ever_after()
    {
        // The products repeat after four. Position 3 costs $4.99, 4 is free and 5 is the first
        // product again at $1.99, so two takes from 3 lead to "$1.99 Free $4.99".
        game.Sample("sequence..current_position").Replace(3);
        game.Ask("sequence");
        Assert.Equal("$4.99 Free $1.99", game.Shown("Take"));
        game.Tap("Take");
        game.Tap("Take");
        Assert.Equal("$1.99 Free $4.99", game.Shown("Take"));

        // This one finds the bundle in memory, and is ready at once.
        game.Client.CreativeReceived += (_, _) => game.Client.Creatives[0].Close();
        game.Ask("sequence");
        game.Tap("Take");
        // Three takes were made, at 3, 4 and 5, but the free one at 4 is not among the actions.
        Assert.Equal(["creative_action 2 steps 3 3 1", "creative_action 2 steps 5 1 2"], game.Triggers.Where(each => each.Contains("action")));

        game.KillAndRestart();
        game.Ask("sequence");
        // The sample still says 3, so showing the products from position 6 on proves that the
        // client's own count won and outlasted the kill.
        Assert.Equal("Free $4.99 Free", game.Shown("Take"));
        Assert.Empty(game.Complaints);
    }

    [Theory]
    [InlineData("free")]
    [InlineData("ads")]
    public void Only_the_offer_whose_turn_it_is_looks_usable(string priceOfTheThird)
    {
        Theme.Fill(game.Headless.Game.Style);
        game.Sample("sequence..products[2].price_type").Replace(priceOfTheThird);
        // With a video at hand, the ads case cannot be greyed out for want of one, and only the
        // turn decides.
        game.Host.HasCachedRewardedVideo = true;
        game.Ask("sequence");
        var buttons = game.Host.Object.Find("Steps")!.GetBelow<Button>(alsoInactive: false);
        // 0 is the look of a usable button and 1 that of a disabled one. The later steps stay
        // disabled even when they cost nothing.
        Assert.Equal([0, 1, 1], buttons.Select(static button => button.DisabledPart));
    }

    [Fact]
    public void A_piggy_bank_is_agreed_to_and_broken()
    {
        game.Ask("piggy");
        game.Tap("PiggyIcon");
        Assert.Equal(["3.20", "5.00", "2.50", "4.99", "8.19"], new[] { "Saved", "Most", "Least", "Price", "Worth" }.Select(game.Shown));
        Assert.False(game.Sees("Break"));
        // OptIn is tapped twice on purpose, yet one piggy_opt_in is expected. Closing and
        // reopening through the icon then shows that the consent was kept, since Break has taken
        // the place of OptIn.
        foreach (var control in new[] { "OptIn", "OptIn", "Close", "PiggyIcon" }) game.Tap(control);
        Assert.False(game.Sees("OptIn"));
        game.Tap("Break");
        game.Tap("Close");

        Assert.Equal(["piggy_opt_in 4", "piggy_break_success 4"], game.Triggers);
        Assert.Empty(game.Client.PiggyBankCreativeContainer.CreativeContainers);
        Assert.Empty(game.Complaints);
    }

    [Fact]
    public void Each_piggy_bank_load_gets_its_own_answer_whatever_fails()
    {
        game.ResultOf(game.Client.Trigger(Samples.Trigger, new() { ["kind"] = "piggy" }).Task);
        var noLayout = ServerAnswer.Json(new { piggy_bank = new { icon = new { }, piggy = new { } } });
        // The four loads meet these in turn. The zero delay lets the first have the ordinary
        // answer, the second gets status 500, the third an answer without layouts, and the fourth
        // is undisturbed.
        game.Server.Disturb("piggy_banks/current", Trouble.Delay(TimeSpan.Zero), Trouble.Status(500), Trouble.Answer(noLayout));
        // An empty 200 spoils the icon's bundle once. The first load therefore yields null for the
        // icon but still its Piggy, which is why null is handled when names are joined and
        // creatives closed.
        game.Server.Disturb("piggy_icon.json", Trouble.Status(200));

        var loads = Enumerable.Range(0, 4).Select(_ => game.Client.LoadPiggyBankCreativesAsync()).ToList();

        Assert.Equal(
            ["- Piggy", "", "", "PiggyIcon Piggy"],
            loads.Select(load => string.Join(' ', game.ResultOf(load).Select(creative => creative?.Model.InternalName ?? "-"))));
        foreach (var creative in game.Client.PiggyBankCreativeContainer.Creatives) creative?.Close();
        Assert.Empty(game.Client.PiggyBankCreativeContainer.CreativeContainers);
    }

    [Fact]
    public void A_lasting_creative_outlasts_its_popup_and_a_restart_without_the_server_and_expires_on_time()
    {
        game.Ask("lasting");
        foreach (var control in new[] { "LastingIcon", "Buy", "Close", "LastingIcon" }) game.Tap(control);
        Assert.Equal(["creative_action 3 offer", "creative_action 3 close"], game.Triggers);
        // The icon is still on the screen after the popup has closed, so closing must not have
        // destroyed the texture.
        Assert.False(game.Host.Object.Find("Picture")!.Get<Picture>()!.Texture!.Destroyed);

        game.Server.Disturb("/v2/init", Trouble.Silence);
        // The 59 minutes away and the 70 seconds hurried through below together carry the clock
        // past ValidTo.
        game.KillAndRestart(after: TimeSpan.FromMinutes(59));
        var lasting = Assert.Single(game.ResultOf(game.Client.LastingCreativeLoader.LoadLastingCreatives()));
        Assert.Equal((3, 2u, "sample_lasting"), (lasting.Icon!.Id, lasting.Icon.VariantId, lasting.Creative!.ConfigRef));
        // Requests is cleared by the restart, so the single entry is the unanswered init call: the
        // creative and its bundle came from what was kept on the device.
        Assert.Single(game.Requests);
        DateTime? expired = null;
        lasting.Expired += (_, _) => expired = game.Headless.Game.Clock.UtcNow;
        game.Hurry(seconds: 70);
        // Expired may not fire early and has half a second at most to fire late. Had it not fired
        // at all, reading Value would throw.
        Assert.InRange((expired - lasting.ValidTo)!.Value.TotalSeconds, 0.0001, 0.5);

        // An expired creative is still handed out by the loader, and callers have to look at
        // IsExpired.
        Assert.True(Assert.Single(game.ResultOf(game.Client.LastingCreativeLoader.LoadLastingCreatives())).IsExpired);
        Assert.Empty(game.Complaints);
    }

    [Fact]
    public void A_lasting_creative_waits_for_its_form_for_the_shop()
    {
        // The shop's form is a copy of the ordinary one, so both carry id 3 but must become two
        // separate objects. The load may return only when the shop's form can be shown too.
        game.Sample("lasting")["shop_creative"] = game.Sample("lasting.creative").DeepClone();
        game.ResultOf(game.Client.Trigger(Samples.Trigger, new() { ["kind"] = "lasting" }).Task);
        var lasting = Assert.Single(game.ResultOf(game.Client.LastingCreativeLoader.LoadLastingCreatives()));

        Assert.Equal(3, lasting.ShopCreative!.Id);
        Assert.NotSame(lasting.Creative, lasting.ShopCreative);
        Assert.NotNull(game.ResultOf(lasting.ShopCreative.ShowPopupAsync()));
    }

    [Theory]
    [InlineData("{}")]
    [InlineData("{ 'creatives': 'odd', 'lasting_creatives': 7 }")]
    public void An_answer_that_says_nothing_of_lasting_creatives_changes_nothing_and_spoils_no_later_run(string answer)
    {
        game.Ask("lasting");
        // Thirty copies, so that repeated calls to this address in the same run also get the odd
        // answer.
        game.Server.Disturb("/campaigns", [.. Enumerable.Repeat(Trouble.Answer(ServerAnswer.Json(JObject.Parse(answer))), 30)]);
        game.Ask("nothing");
        Assert.Single(game.ResultOf(game.Client.LastingCreativeLoader.LoadLastingCreatives()));

        game.KillAndRestart();
        // Here the init call is answered, unlike in the restart without the server, and the
        // creative is gone instead of being restored.
        Assert.Empty(game.ResultOf(game.Client.LastingCreativeLoader.LoadLastingCreatives()));
    }

    [Fact]
    public void A_bundle_is_asked_for_again_but_nobody_waits_for_ever()
    {
        game.Server.Disturb("lasting_icon.manifest", Trouble.Silence, Trouble.Status(503));
        // More failures than the load has tries in this time, so the bundle never arrives and
        // giving up is the only way to end.
        game.Server.Disturb("/lasting.json", [.. Enumerable.Repeat(Trouble.Status(404), 300)]);
        game.Server.Disturb("heap.png", Trouble.Silence);
        game.ResultOf(game.Client.Trigger(Samples.Trigger, new() { ["kind"] = "lasting" }).Task);
        var load = game.Client.LastingCreativeLoader.LoadLastingCreatives();
        game.Hurry(seconds: 100);
        game.Ask("sequence");
        // About 101 seconds in, the load is still trying and the sequence is not shown yet. By
        // about 221 seconds both must have settled, the load with an empty list and the sequence
        // on the screen without its picture.
        Assert.False(load.IsCompleted || game.Sees("Sequence"));
        game.Hurry(seconds: 120);

        Assert.Empty(game.ResultOf(load));
        Assert.True(game.Sees("Sequence"));
        Assert.Collection(game.Complaints, line => Assert.Contains("heap.png", line), line => Assert.Contains("did not come", line));
    }

    [Fact]
    public void A_creative_that_makes_no_sense_or_cannot_be_filled_costs_only_itself()
    {
        game.Sample("offer.id").Replace("one");
        game.Ask("offer");
        foreach (var odd in new[] { null, JObject.Parse("""{ "price": { "value": "cheap" } }""") })
        {
            // Null goes first, then an object whose price is no number. The path still finds the
            // fourth product in the second round because a JSON null remains a token in the array.
            game.Sample("sequence..products[3]").Replace(odd!);
            game.Ask("sequence");
            Assert.Empty(game.Client.Creatives);
        }

        game.Sample("offer.id").Replace(1);
        game.Sample("offer.type").Replace("newer_kind");
        // The offer can be read again, and its unknown type merely becomes None. An unknown store
        // product now makes the popup fail later, while it is being filled, so the creative stays
        // listed but is not seen.
        game.Sample("offer.layout[?(@.internal_name == 'cheaper')].value.sale.price.store_product_id").Replace("unknown");
        game.Ask("offer");

        Assert.False(game.Sees("Offer"));
        Assert.Equal(ManifestCreativeType.None, Assert.Single(game.Client.Creatives).CreativeType);
        Assert.Contains("[KRNLiveOps] Failed to instantiate popup \"Offer\"", game.Complaints);
        // None of the broken answers may leave a trigger waiting to be sent again.
        Assert.Empty(game.Client.LiveOpsUser.TriggerQueue);
    }

    [Fact]
    public void Creatives_share_a_file_and_its_running_load_until_the_last_is_closed()
    {
        var (first, second) = (Another(), Another());
        // Both shows start before either is awaited, so the second has to join the load that is
        // already running. One request for offer.json proves it.
        var shows = new[] { first.ShowPopupAsync(), second.ShowPopupAsync() };
        Assert.All(shows, show => Assert.NotNull(game.ResultOf(show)));
        Assert.Single(game.Requests, request => request.Path.EndsWith("offer.json", StringComparison.Ordinal));
        first.Close();
        Assert.True(second.LiveOpsFile.Loaded);
        second.Close();
        Assert.False(second.LiveOpsFile.Loaded);

        var third = Another();
        // The file was unloaded above, so this show has to load it anew, and the close overtakes
        // that load. The result is null and not an error.
        var overtaken = third.ShowPopupAsync();
        third.Close();
        Assert.Null(game.ResultOf(overtaken));
        Assert.Empty(game.Complaints);
    }

    [Fact]
    public void A_creative_that_was_never_shown_is_reported_once_as_dismissed()
    {
        var (logger, triggers) = (new EngineLiveOpsLogger(false), game.Client.ServiceLocator.GetService<ITriggersFacade>());
        var file = new FileDataCache<CreativesCache>(logger, game.Headless.Game.Device.DataFolder + "/unseen.json");
        // The proxy and the tracker get the same file cache, which is how the tracker learns what
        // was enqueued and what has been shown since.
        var proxy = new CacheCreativesContainerProxy(new CreativeContainer(), file);
        var seen = Another();
        proxy.EnqueueCreative(seen);
        // The second creative needs another id, so that the report can be told from one about the
        // creative that is shown.
        game.Sample("offer.id").Replace(9);
        proxy.EnqueueCreative(Another());
        game.ResultOf(seen.ShowPopupAsync());

        var tracker = new UndisplayedCreativesTracker(logger, triggers, file, game.Client.InitializationRequestHandler.RequestToken);
        tracker.TrackUndisplayedCreatives();
        // The second run must find nothing left to report.
        tracker.TrackUndisplayedCreatives();
        game.Run(seconds: 1);

        Assert.Equal(["creative_dismissed 9"], game.Triggers.Where(each => each.Contains("dismissed")));
    }

    /// <summary>
    /// Twenty pictures are asked for. Small ones stop at 16 in each creative. One of 2048 by 2048
    /// takes 16 MB at 4 bytes a pixel, so the first creative takes four, 64 MB, and leaves nothing
    /// for the second.
    /// </summary>
    [Theory]
    [InlineData(2, 16, 16)]
    [InlineData(2048, 4, 0)]
    public void Pictures_beyond_the_limits_are_refused_in_one_line_until_a_creative_makes_room(int side, int inFirst, int inSecond)
    {
        game.Server.Disturb("many.png", Trouble.Answer(new(200, new Texture("", side, side, static _ => { }).ToPng())));
        var picture = JObject.Parse("""{"type":"picture","value":{"url":"many.png"}}""");
        game.Sample("offer.layout").Replace(new JArray(Enumerable.Repeat(picture, 20)));
        var (first, second) = (Another(), Another());

        // Each creative complains once, however many of its pictures were refused, which makes two
        // lines for two creatives.
        Assert.Equal((inFirst, inSecond, 2), (Held(first), Held(second), game.Complaints.Count()));
        first.Close();
        Assert.Equal(inFirst, Held(Another()));

        static int Held(Creative creative) => creative.Model.Elements<PictureLayoutValue>().Count(each => each.Value.PictureTexture != null);
    }

    /// <summary>
    /// Without pictures the count of bundles is the limit. With five large ones a bundle holds 5
    /// times 16 MB, so one fits below 128 MB and a second, at 160 MB, does not.
    /// </summary>
    [Theory]
    [InlineData(0, 32, "32 bundles")]
    [InlineData(5, 1, "128 MB")]
    public void One_bundle_under_ever_new_addresses_is_refused_until_a_creative_makes_room(int largePictures, int most, string limit)
    {
        var png = new Texture("", 2048, 2048, static _ => { }).ToPng();
        var pictures = KestRune.JSON.Serialize(Enumerable.Range(0, largePictures).ToDictionary(number => $"picture{number}", _ => png));
        game.Server.LiveOps.Bundles.Publish("offer", BundleTests.Bundle("""{"kind":"popup","name":"Offer"}""", pictures));
        var model = Another(close: true).Model;
        // This has to come after Another, which turns ShowsOffers off.
        game.Host.ShowsOffers = largePictures > 0;
        // The loop includes the upper bound, so it offers one bundle more than may stay, and that
        // one is refused with a single complaint.
        for (var address = 0; address <= most; address++) Offer(address);
        Assert.Equal(most, game.Client.Creatives.Count);
        Assert.Contains(limit, Assert.Single(game.Complaints));

        game.Client.Creatives[0].Close();
        Offer(most + 1);
        Assert.Equal(most, game.Client.Creatives.Count);

        void Offer(int address)
        {
            // A number in the query makes each address differ, so the bundles are not shared
            // although their content is the same.
            var json = KestRune.JSON.Serialize(model).Replace("offer.json?", $"offer.json?{address}&");
            game.Client.CreativeProcessor.ProcessCreativeModel(KestRune.JSON.Deserialize<CreativeModel>(json)!);
            game.Run(seconds: 0.2);
        }
    }

    /// <summary>
    /// Each popup has two pictures, one packed in the bundle and one downloaded, so both ways of
    /// owning a texture are covered.
    /// </summary>
    [Fact]
    public void A_thousand_creatives_leave_no_picture_and_no_object_behind()
    {
        var dot = new Texture("dot", 2, 2, static _ => { }).ToPng();
        game.Server.LiveOps.Bundles.Publish("offer", BundleTests.Bundle(
            """{"name":"Offer","kind":"picture","picture":"dot","children":[{"kind":"picture","components":[{"type":"picture","internal_name":"dot"}]}]}""",
            $$"""{"dot":"{{Convert.ToBase64String(dot)}}"}"""));
        game.Server.Disturb("dot.png", Trouble.Answer(new(200, dot)));
        game.Sample("offer.layout").Replace(JArray.Parse("""[{"type":"picture","internal_name":"dot","value":{"url":"dot.png"}}]"""));
        var model = KestRune.JSON.Serialize(Another(close: true).Model);

        // ToList runs all thousand rounds here. Left lazy, they would run inside the count, after
        // the collection.
        var left = Enumerable.Range(0, 1000).SelectMany(_ => OpenAndClose(model)).ToList();
        game.Run(seconds: 1);
        GC.Collect();

        // The engine's lists for a frame may still point to the last one.
        Assert.InRange(left.Count(each => each.IsAlive), 0, 4);
        Assert.Empty(game.Complaints);
    }

    /// <summary>
    /// Without inlining, the locals end with the call. Otherwise the caller's frame could keep the
    /// last objects alive and spoil the count.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    WeakReference[] OpenAndClose(string model)
    {
        var creative = Next(() => game.Client.CreativeProcessor.ProcessCreativeModel(KestRune.JSON.Deserialize<CreativeModel>(model)!));
        var popup = game.ResultOf(creative.ShowPopupAsync())!;
        var textures = popup.Object.GetBelow<Picture>().ConvertAll(picture => picture.Texture!);
        creative.Close();
        // Both textures must be destroyed by Close itself, not later by the collector.
        Assert.Equal([true, true], textures.Select(texture => texture.Destroyed));
        return [new(creative), new(popup.Object), new(textures[0]), new(textures[1])];
    }

    /// <summary>The sample offer, which the host leaves to the test.</summary>
    Creative Another(bool close = false)
    {
        var creative = Next(() => game.Client.Trigger(Samples.Trigger, new() { ["kind"] = "offer" }));
        if (close) creative.Close();
        return creative;
    }

    /// <summary>
    /// Runs ask and waits for the first creative that arrives. The handler is attached before
    /// asking, because a creative can arrive at once, and detached afterwards, so that a later
    /// arrival does not complete this wait again.
    /// </summary>
    Creative Next(Action ask)
    {
        game.Host.ShowsOffers = false;
        var arrived = new Completion<Creative>();
        game.Client.CreativeReceived += Take;
        ask();
        var creative = game.ResultOf(arrived.Task);
        game.Client.CreativeReceived -= Take;
        return creative;

        void Take(object? sender, Creative each) => arrived.Complete(each);
    }
}
