/*
 * Checks the button that sells the removal of ads: while a purchase is open further clicks raise
 * nothing, a failure lets the next click through, and a success takes the button away after a
 * short time.
 */
using Blackjack;
using Engine;
using Xunit;

namespace Tests.Screens;

public sealed class TopBarTests : IDisposable
{
    readonly HeadlessGame game = HeadlessGame.Start();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_table_without_ads_is_bought_once_and_then_no_longer_offered()
    {
        var purchases = 0;
        var group = new CanvasGroup();
        var button = new AdsRemovalButton(group);
        button.OnClick += _ => purchases++;
        game.Game.Scenes.First.Add(Flat.New("AdsRemoval", new Canvas(), group, button));

        button.OnButtonClick();
        button.OnButtonClick();
        Assert.Equal(1, purchases);
        button.PurchaseFailed();
        button.OnButtonClick();
        Assert.Equal(2, purchases);

        button.PurchaseSuccessful();
        // Still active after 0.7 seconds and inactive by 0.9, so whatever shows the success has
        // time to be seen.
        game.Run(seconds: 0.7);
        Assert.True(button.Object.Active);
        game.Run(seconds: 0.2);
        Assert.False(button.Object.Active);
    }
}
