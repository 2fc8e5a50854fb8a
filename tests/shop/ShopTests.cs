/*
 * Drives the shop through its buttons against a fake server and a fake store, and checks the
 * credit, the screen stack and the log. Failures are queued per server path with Disturb before
 * the step that should meet them. Time is simulated, so the waits in the scripts decide whether a
 * retry or a late answer has already happened when the next button is tapped. Several tests also
 * kill and restart the game to see that an open purchase is settled at the next start.
 */
using Backend;
using Blackjack;
using Engine;
using KestRune;
using Platform;
using Tests.App;
using Tests.House;
using Tests.Screens;
using Xunit;

namespace Tests.Shopping;

public sealed class ShopTests
{
    /// <summary>
    /// Buys the 10,000 chip pack while the caller has made verification fail, answers the message
    /// that follows and leaves with Escape. The callers queue at least three failed answers first;
    /// without them the purchase would succeed and there would be no message to answer with Yes.
    /// </summary>
    const string BuyUnverified = "tap AddCoins\n tap Buy2\n tap StoreBuy\n wait 6\n tap Yes\n wait 1\n key Escape\n wait 1\n key Escape\n wait 1";

    /// <summary>
    /// Looked up at each use, so that a test which restarts the game does not go on reading an
    /// instance from before the kill.
    /// </summary>
    static BlackjackApplication Application => BlackjackApplication.Instance;

    static PlayerProfile Profile => Application.PlayerProfile;

    [Fact]
    public void A_pack_on_sale_is_cancelled_then_bought_and_reported_without_a_token_in_the_log()
    {
        using var game = new PlayedGame();
        (Application.EnableLogs, Application.Verbosity) = (true, (int)Kestrune.Logging.LogLevel.Verbose);
        var (events, before) = (new EventLog(), Profile.Credit);
        // The same pack is cancelled first and bought second, so one run yields one failure event
        // and one transaction, and the credit grows by a single 30,000.
        game.Headless.Play("tap AddCoins\n tap Buy3\n wait 60\n tap StoreCancel\n tap Yes\n tap Buy3\n tap StoreBuy\n wait 6");

        Assert.Equal(before + 30_000, Profile.Credit);
        Assert.Equal([typeof(GameScreen)], Screens(game));
        Assert.Single(events.Lines, line => line.StartsWith("Store_Product_Purchase_Failure IAP_Store product_id 102 reason=UserCancelled",
            StringComparison.Ordinal));
        Assert.Single(events.Lines, line => line.StartsWith("Currency_Transaction IAP_Store amount 30000 type=purchase transaction_id=",
            StringComparison.Ordinal));
        Assert.Single(events.Lines, line => line.StartsWith("Store_Open Game_Screen product_id 101,102,", StringComparison.Ordinal));
        var payment = game.Server.LiveOps.Audience.All[0].Triggers.Last();
        Assert.Equal(("payment_success", 4.99m), ((string?)payment["key"], (decimal)payment["arguments"]!["price"]!));
        // The field's name must be in the verbose log. That shows the exchange was written down at
        // all, without which the next check could pass on a log that left it out.
        Assert.Contains(game.Headless.Lines, line => line.Text.Contains("intent_jwt"));
        Assert.DoesNotContain(game.Headless.Lines, line => line.Kind >= JournalKind.Error || line.Text.Contains("eyJ"));
    }

    [Fact]
    public void A_tall_shop_lists_its_packs_and_strikes_out_the_old_price_of_the_one_on_sale()
    {
        using var game = new PlayedGame();
        // The window is taller than wide, and both packs must be within reach of a tap without
        // scrolling.
        game.Play("resize 900x1600", "wait 1", "tap AddCoins", "wait 1");
        Assert.All(["Buy3", "Buy4"], name => Assert.True(game.CanTap(name), name));
        var reduced = ((ShopScreen)game.Navigation.Stack[^1]).ProductListView.Cells[4];
        Assert.Equal(("$24.99", "$19.99"), (reduced.PrediscountPriceLabel.Text, reduced.PriceLabel.Text));
    }

    [Fact]
    public void A_purchase_killed_in_any_frame_pays_once_or_never()
    {
        using var game = new PlayedGame(arguments: ["--store_answer", "Buy"]);
        var paid = new List<bool>();
        // Each attempt is killed one frame later than the one before, starting with no frame at
        // all. The loop counts paid attempts, not attempts, so it goes on until eight kills have
        // fallen after the point where the store took the money.
        for (var frames = 0; paid.Count(each => each) < 8; frames++)
        {
            var before = Profile.Credit;
            var inApps = (LiveOpsInApps)SDK.InApps;
            var item = inApps.Shop!.ItemsOf("general")[3];

            // An intent that an earlier kill left open would cost this attempt.
            game.Server.Players.All[0].Purchases.Open = null;
            // A paid attempt switches the ads off, and the check after the restart compares this
            // flag with the present attempt alone.
            Profile.AdsDisabled = false;
            BlackjackIAPService.Instance.MakePurchase(inApps.GetProduct(item.ProductId)!, item).Forget();
            game.Run(frames / 60.0);
            // Must be read before the kill, because the restart settles open purchases. An attempt
            // counts as paid when the store still holds it open or the chips have already arrived.
            paid.Add(StoreBilling.OpenPurchases.Count > 0 || Profile.Credit > before);
            var confirmedBefore = Confirmations(game);
            game.KillAndRestart();

            Assert.Equal((before + (paid[^1] ? 60_000 : 0), paid[^1]), (Profile.Credit, Profile.AdsDisabled));
            // The confirmation may fall on either side of the kill, so both counts are added: one
            // for a paid attempt, none for an unpaid one. Two would mean that the purchase was
            // finished twice.
            Assert.Equal(paid[^1] ? 1 : 0, confirmedBefore + Confirmations(game));
            Assert.Empty(game.Headless.Errors());
            // Errors and confirmations are counted per attempt, so lines left here would be
            // charged to the next one.
            game.Headless.Lines.Clear();
        }

        // A reward that was not consumed could still be paid out at a later start.
        Assert.All(game.Server.Players.All[0].Rewards, reward => Assert.Equal(RewardStatus.Consumed, reward.Status));
    }

    [Fact]
    public void A_pending_purchase_is_paid_at_the_next_start_even_when_another_came_between()
    {
        using var game = new PlayedGame();
        var before = Profile.Credit;
        // The first pack is left pending, a second tap on it leads to a message instead of a sale,
        // and then another pack is bought. So 30,000 arrives now and the pending 10,000 after the
        // restart, 40,000 in all.
        game.Headless.Play("tap AddCoins\n tap Buy2\n tap StorePending\n tap Yes\n tap Buy2\n tap Yes\n tap Buy3\n tap StoreBuy\n wait 1");
        Assert.Equal(before + 30_000, Profile.Credit);

        game.KillAndRestart();
        Assert.Equal(before + 40_000, Profile.Credit);
        Assert.Empty(StoreBilling.OpenPurchases);
    }

    [Theory]
    [InlineData("tap StoreCancel\n tap Yes", 10_000, true)]
    [InlineData("tap StoreBuy", 40_000, false)]
    public void The_late_end_of_a_purchase_does_not_end_the_running_one(string choice, long chips, bool shopStays)
    {
        using var game = new PlayedGame();
        var before = Profile.Credit;
        // Three failures use up the first purchase's tries, and the next verification takes four
        // seconds, so its end falls while the second purchase is under way. Cancelling the second
        // leaves 10,000 and the open shop; buying it gives 10,000 + 30,000 and closes the shop.
        game.Server.Disturb("/verify", [.. Enumerable.Repeat(Trouble.Status(500), 3), Trouble.Delay(TimeSpan.FromSeconds(4))]);
        game.Play(BuyUnverified, "tap AddCoins", "tap Buy3", "wait 6", choice, "wait 6");
        Assert.Equal((before + chips, shopStays), (Profile.Credit, Screens(game).Contains(typeof(ShopScreen))));
    }

    [Fact]
    public void The_late_failure_of_a_purchase_does_not_end_the_running_one()
    {
        using var game = new PlayedGame();
        var inApps = (LiveOpsInApps)SDK.InApps;
        var item = inApps.Shop!.ItemsOf("general")[2];
        game.Server.Disturb("/verify", Trouble.LostAnswer, Trouble.LostAnswer, Trouble.LostAnswer);
        game.Play("tap AddCoins", "tap Buy2", "tap StoreBuy", "wait 1");
        // Started through the service and not by a button, so that the test holds this purchase's
        // own result. The first one is still being verified at this point, and its three lost
        // answers run out during the wait that follows.
        var running = BlackjackIAPService.Instance.MakePurchase(inApps.GetProduct(item.ProductId)!, item);
        game.Play("wait 6", "tap StoreBuy");
        Assert.True(game.ResultOf(running));
    }

    [Fact]
    public void The_open_shop_sells_the_pack_whose_earlier_purchase_has_just_ended()
    {
        using var game = new PlayedGame();
        var before = Profile.Credit;
        game.Server.Disturb("/verify", [.. Enumerable.Repeat(Trouble.Status(500), 3)]);
        // With three failures queued, the verification after them succeeds while the shop is open
        // again, and the 10,000 arrive without a further tap.
        game.Play(BuyUnverified, "tap AddCoins", "wait 6");
        Assert.Equal(before + 10_000, Profile.Credit);

        // The pack has to be for sale again at once, for a cancelled try as well as a completed
        // one. The second sale brings the total to 20,000.
        game.Play("tap Buy2", "tap StoreCancel", "tap Yes", "tap Buy2", "tap StoreBuy", "wait 6");
        Assert.Equal(before + 20_000, Profile.Credit);
    }

    [Fact]
    public void A_purchase_does_not_wait_for_good_for_a_fresh_token()
    {
        using var game = new PlayedGame();
        game.Server.Disturb("/verify", [.. Enumerable.Repeat(Trouble.Status(500), 3)]);
        game.Server.Disturb("/v1/campaigns", [.. Enumerable.Repeat(Trouble.Status(400), 100)]);
        // The last taps are the check: they need the store's window for another pack, although the
        // campaigns call is still being refused after the wait.
        game.Play(BuyUnverified, "tap AddCoins", "wait 6", "tap Buy3", "tap StoreBuy");
    }

    [Fact]
    public void Only_a_whole_video_pays_and_after_it_the_table_offers_to_end_the_ads()
    {
        using var game = new PlayedGame();
        var before = Profile.Credit;
        var offer = ((GameScreen)game.Navigation.Stack[0]).TopBar.AdsRemovalButton.Object;
        Assert.False(offer.Active);
        // Closing the video early leaves the credit as it was, and the shop must let the player
        // watch again.
        game.Headless.Play("tap AddCoins\n tap Watch\n tap AdClose\n wait 1");
        Assert.Equal(before, Profile.Credit);
        game.Headless.Play("tap Watch\n wait 6\n tap AdContinue\n wait 6");
        Assert.Equal(before + 1000, Profile.Credit);

        // Declining must leave the offer on the table for a second tap. Buying it switches the ads
        // off and hides the offer but adds no chips, so the credit stays at the video's 1,000.
        game.Headless.Play("tap AdsRemoval\n tap StoreDecline\n tap Yes\n tap AdsRemoval\n tap StoreBuy\n wait 2");
        Assert.Equal((true, false, before + 1000), (Profile.AdsDisabled, offer.Active, Profile.Credit));
        Assert.Equal([typeof(GameScreen)], Screens(game));
    }

    [Fact]
    public void A_video_that_vanishes_without_a_word_gives_the_shop_back_and_leaves_the_free_chips()
    {
        using var game = new PlayedGame();
        game.Play("tap AddCoins", "tap Watch", "wait 0.1");
        // Destroying the window means that no button of the video can report an end. The shop has
        // to notice this by itself during the wait, or the taps that follow would find it blocked.
        game.Headless.Game.Scenes.Find("AdWindow")!.Destroy();
        game.Play("wait 6", "tap AdBlocker", "tap Buy2", "tap StoreCancel", "tap Yes", "tap Close", "tap FreeChips");
    }

    [Fact]
    public void Without_a_server_or_a_network_the_shop_says_so_once_and_the_game_goes_on()
    {
        using var game = new PlayedGame();
        // The answer comes after ten seconds and the test looks after eight, so the message must
        // come from the shop's own patience running out. The three seconds after Escape reach past
        // the late answer, which must not open anything.
        game.Server.Disturb("/v1/catalog", Trouble.Delay(TimeSpan.FromSeconds(10)));
        game.Headless.Play("tap AddCoins\n wait 8");
        Assert.Equal([typeof(GameScreen), typeof(ShopScreen), typeof(BlackjackSimplePopup)], Screens(game));
        game.Headless.Play("key Escape\n wait 3");
        Assert.Equal([typeof(GameScreen)], Screens(game));

        game.Server.Disturb("/signed_intent", Trouble.NoConnection);
        game.Headless.Play("tap AddCoins\n tap Buy2\n wait 1");
        Assert.Equal([typeof(GameScreen), typeof(ShopScreen), typeof(ShopOfflineScreen)], Screens(game));
        // Losing the network while the offline screen is up closes the shop beneath it, and no
        // second offline screen may be stacked on top.
        game.Headless.Game.Device.Network = NetworkReach.None;
        game.Run(seconds: 2);
        Assert.Equal([typeof(GameScreen), typeof(ShopOfflineScreen)], Screens(game));
        // A new try without a network leads straight to the offline screen, with no shop under it.
        // Input must be enabled at the end, or the player would be stuck.
        game.Headless.Play("tap Ok\n wait 1\n tap AddCoins\n wait 1");
        Assert.Equal([typeof(GameScreen), typeof(ShopOfflineScreen)], Screens(game));
        Assert.True(game.Navigation.InputEnabled);
    }

    [Fact]
    public void The_games_own_server_needs_no_network()
    {
        // The network is gone from the preparation on, and the shop must still open without the
        // offline screen.
        using var game = new PlayedGame(prepare: static each => each.Headless.Game.Device.Network = NetworkReach.None);
        game.Play("tap AddCoins", "wait 1");
        Assert.Equal([typeof(GameScreen), typeof(ShopScreen)], Screens(game));
    }

    [Theory]
    [InlineData("/v2/init")]
    [InlineData("/v1/campaigns")]
    [InlineData("/v1/catalog")]
    public void A_call_that_is_never_answered_does_not_keep_the_shop_shut(string path)
    {
        // Silence never ends by itself, so the full list of six cells can appear only if the
        // client gives up waiting on this path within the seven seconds.
        using var game = new PlayedGame(prepare: each => each.Server.Disturb(path, Trouble.Silence));
        game.Headless.Play("wait 7\n tap AddCoins\n wait 1");
        Assert.Equal(6, ((ShopScreen)game.Navigation.Stack[^1]).ProductListView.Cells.Count);
    }

    [Fact]
    public void The_catalogue_is_asked_for_only_when_the_server_has_taken_the_triggers()
    {
        // Thirteen refusals outlast the first second, so the shop opens empty. The retries get
        // past them in the next five seconds, and the list then fills in the open screen without
        // being opened again.
        using var game = new PlayedGame(prepare: each => each.Server.Disturb("/v1/campaigns", [.. Enumerable.Repeat(Trouble.Status(400), 13)]));
        game.Headless.Play("tap AddCoins\n wait 1");
        var cells = ((ShopScreen)game.Navigation.Stack[^1]).ProductListView;
        Assert.Empty(cells.Cells);
        game.Run(seconds: 5);
        Assert.Equal(6, cells.Cells.Count);
    }

    [Fact]
    public void What_cannot_be_sold_is_not_listed_and_closing_offers_the_free_chips()
    {
        using var game = new PlayedGame();
        // The catalogue is changed before the shop is first opened, one defect or missing part per
        // item. Four cells remain, against six for the untouched catalogue in the tests above.
        var items = game.Server.LiveOps.Catalogs.OnOffer.SelectToken("catalogs[0].sections.general.items")!;
        items[1]!["price"]!["store_product_id"] = "unknown to the store";
        items[2]!["sale"] = null;
        items[3]!["product_id"] = "999";
        items[4]!["price"] = null;
        items[5]!["price_type"] = "barter";
        game.Headless.Play("tap AddCoins\n wait 1");

        var cells = ((ShopScreen)game.Navigation.Stack[^1]).ProductListView.Cells;
        Assert.Equal(["1,000", "20,000", "160,000", "400,000"], cells.Select(cell => cell.ValueLabel.Text));
        // Leaving by the button and leaving by Escape must both end on the free chips, so the test
        // goes through the shop twice.
        game.Headless.Play("tap Close\n wait 1");
        Assert.Equal([typeof(GameScreen), typeof(AddCoinsScreen)], Screens(game));
        game.Headless.Play("key Escape\n wait 1\n tap AddCoins\n wait 1\n key Escape\n wait 1");
        Assert.Equal([typeof(GameScreen), typeof(AddCoinsScreen)], Screens(game));
    }

    [Fact]
    public void A_price_that_no_font_can_show_is_written_plainly()
    {
        using var game = HeadlessGame.Start();
        // The store's own text is kept when it can be shown. Otherwise the price is built from the
        // amount and the currency: with the euro sign for EUR, and with the code in front for AED.
        Assert.Equal("4,99 €", PriceText.Of(new ProductMetadata("", "4,99 €", 4.99m, "EUR")));
        Assert.Equal("€4.99", PriceText.Of(new ProductMetadata("", "٤٫٩٩ €", 4.99m, "EUR")));
        Assert.Equal("AED 4.99", PriceText.Of(new ProductMetadata("", "4.99 د.إ", 4.99m, "AED")));
    }

    /// <summary>
    /// Runs from the bottom of the stack to the top, so the game screen comes first in the expected
    /// lists.
    /// </summary>
    static IEnumerable<Type> Screens(PlayedGame game) => game.Navigation.Stack.Select(screen => screen.GetType());

    static int Confirmations(PlayedGame game) => game.Headless.Lines.Count(line => line.Text.StartsWith("Store: ", StringComparison.Ordinal));
}
