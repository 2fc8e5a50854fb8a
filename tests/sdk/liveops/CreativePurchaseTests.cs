/*
 * Pays for an offer inside a creative with the real purchase path of the blackjack application.
 * The started game supplies the server, the player profile and a store told to answer Buy, and the
 * client created here gets a delegate that forwards purchases to the game's own service. The
 * client has to be initialised with the install id of the player the server already knows, or the
 * chips would be credited elsewhere.
 */
using Backend;
using Blackjack;
using Engine;
using KestRune;
using KestRune.LiveOps;
using Tests.Screens;
using Xunit;

namespace Tests.Sdk.Live;

public sealed class CreativePurchaseTests
{
    [Fact]
    public void An_offer_in_a_creative_is_paid_at_the_store_and_brings_the_chips_that_it_showed()
    {
        using var game = new PlayedGame(arguments: ["--store_answer", "Buy"]);
        var profile = BlackjackApplication.Instance.PlayerProfile;
        var before = profile.Credit;
        var client = new LiveOpsClient { LiveOpsProcessDelegate = new Till() };
        client.Init(game.Server.Players.All[0].InstallId).Forget();
        client.Trigger(Samples.Trigger, new() { ["kind"] = "offer" });
        game.Run(seconds: 1);

        var popup = game.Headless.ResultOf(client.Creatives[0].ShowPopupAsync())!;
        // The popup can only be tapped once it is in a scene below a canvas and a touch receiver.
        game.Headless.Game.Scenes.First.Add(
            Flat.New("Host", new Canvas { Order = 1000 }, new CanvasScaler(), new TouchReceiver()).With(popup.Object));
        game.Headless.Play("tap BuyMore\n wait 3");

        Assert.Equal(popup.Object.Find("MoreChips")!.Get<ControlSkin>()!.Text, $"{profile.Credit - before:N0}");
        Assert.Contains(game.Server.LiveOps.Audience.All[0].Triggers, trigger => (string?)trigger.SelectToken("..layout_internal_name") == "more");
    }

    /// <summary>
    /// Joins the client to the application: MakePurchase looks up the store product by the item's
    /// ProductId and passes both on.
    /// </summary>
    sealed class Till : ILiveOpsProcessDelegate
    {
        public bool HasCachedRewardedVideo => false;

        public Task<bool> MakePurchase(ShopItem item) =>
            BlackjackIAPService.Instance.MakePurchase(((LiveOpsInApps)SDK.InApps).GetProduct(item.ProductId)!, item);

        public LiveOpsStoreProductMetadata GetStoreProductMetadata(string storeProductId) => new("$1", 1, "USD");

        public string GetTranslation(string key) => key;
    }
}
