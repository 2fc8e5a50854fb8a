/*
 * Plays live-ops popups in a headless game and checks what the player would see. A typical test
 * changes the sample answer or publishes a bundle, asks for the offer, then taps buttons or moves
 * the clock. After that it compares the shown texts, the open creatives and the triggers sent. The
 * order matters: an answer must be changed before it is asked for, because the popup is built from
 * it.
 */
using Engine;
using Xunit;

namespace Tests.Sdk.Live;

public sealed class PopupElementTests : IDisposable
{
    /// <summary>
    /// A JSONPath filter that finds the layout element by its internal name instead of its
    /// position. Tests append a tail, such as "..quantity" for a search at any depth below it.
    /// </summary>
    const string More = "offer.layout[?(@.internal_name == 'more')].value";

    /// <summary>
    /// xUnit makes a new instance of the class for each test case, so changed samples and published
    /// bundles don't leak from one case to the next.
    /// </summary>
    readonly HostedGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Quantity times percents / 100: 5 gives 7.5 and shows 8, while 15 gives 22.5 and shows 22.
    /// 16,777,217 is the first whole number a float can't hold, and 3,000,000,000 is beyond an int,
    /// so neither type can carry the sum.
    /// </summary>
    [Theory]
    [InlineData(5, 150, 8)]
    [InlineData(15, 150, 22)]      // halves go to the even number
    [InlineData(16_777_217, 100, 16_777_217)]
    [InlineData(2_000_000_000, 150, 3_000_000_000)]
    public void A_sale_for_more_is_counted_exactly(int quantity, int percents, long shown)
    {
        game.Sample(More + "..quantity").Replace(quantity);
        game.Sample(More + ".sale.percents").Replace(percents);
        game.Ask("offer");

        Assert.Equal($"{shown:N0}", game.Shown("MoreChips"));
    }

    /// <summary>
    /// The words try three ways to grow: a huge size, sizes and spacing near or at infinity, and
    /// 2000 lines of text.
    /// </summary>
    [Theory]
    [InlineData("<size=100000>WWW", 1, 2000)]
    [InlineData("<size=Infinity%>W<mspace=1e38>ab", 1, 2000)]
    [InlineData("W\n", 2000, 16_384)]
    public void No_words_of_the_server_make_a_picture_too_large_to_draw(string words, int times, int longestSide)
    {
        var style = game.Headless.Game.Style;
        var text = new PaintedText(style.Fonts, "", style.Body);
        text.Set(string.Concat(Enumerable.Repeat(words, times)), new(style.Body));
        var picture = text.Show(600, 100, pixelsPerUnit: 1);

        // The lower bound matters as well: without it an empty picture would pass.
        Assert.InRange(Math.Max(picture.Width, picture.Height), 100, longestSide);
    }

    [Fact]
    public void A_long_text_is_cut_and_leaves_the_buttons_in_the_window()
    {
        // 14 letters times 120 make 1680, well over the 1000 that may be shown.
        game.Sample("offer.layout[?(@.internal_name == 'text')].value.text").Replace(string.Concat(Enumerable.Repeat("Only tonight! ", 120)));
        game.Ask("offer");
        Assert.Equal(1000, game.Shown("Text").Length);
        game.Tap("ToShop");
        game.Tap("Close");

        Assert.Empty(game.Client.Creatives);
    }

    [Fact]
    public void An_offer_for_a_video_has_no_price_and_can_be_taken_only_while_there_is_one()
    {
        game.Sample(More + ".price_type").Replace("ads");
        game.Ask("offer");
        var button = game.Host.Object.Find("BuyMore")!.Get<Button>()!;
        Assert.Equal(("", false), (game.Shown("BuyMore"), button.Interactable));

        // The button follows the host while the popup is open, so the game needs a few frames
        // after the change before the button is read again.
        game.Host.HasCachedRewardedVideo = true;
        game.Run(seconds: 0.1);
        Assert.True(button.Interactable);
    }

    /// <summary>
    /// 183,840.5 seconds are 2 days, 3 hours and 4 minutes, and the minutes are dropped. Parts are
    /// rounded down: 59.9 shows 59s and 0.5 shows 0s.
    /// </summary>
    [Fact]
    public void A_timer_shows_its_two_largest_parts_and_closes_its_popup_at_the_end()
    {
        game.Ask("offer");
        var end = game.Client.Creatives[0].Model.Elements<KestRune.LiveOps.TimerLayoutValue>().Single().Value.TimeStamp;

        Assert.Equal(["2d 3h", "5h 0m", "1m 30s", "59s", "0s", ""], new[] { 183_840.5, 18_012, 90.5, 59.9, 0.5, -1 }.Select(left =>
        {
            // Puts the clock so that this many seconds are left; the frame then lets the label
            // catch up. The values fall from step to step, so time only runs forward, and the last
            // one lies past the end and closes the popup.
            game.Headless.Game.Clock.SetNow(end.AddSeconds(-left));
            game.Headless.Frame();
            return game.Shown("TimeLeft");
        }));
        Assert.Empty(game.Client.Creatives);
    }

    /// <summary>
    /// Two timers with the same name both ask for a close when they end. Five seconds past the end,
    /// both are due at once, yet one close may be reported.
    /// </summary>
    [Fact]
    public void A_popup_whose_time_ran_out_before_it_is_shown_closes_once()
    {
        game.Server.LiveOps.Bundles.Publish("offer", BundleTests.Bundle("""
            {"kind":"popup","name":"Offer","components":[{"type":"creative_close","internal_name":"close"}],"children":[
              {"kind":"text","components":[{"type":"timer","internal_name":"timer","on_end":"close"}]},
              {"kind":"text","components":[{"type":"timer","internal_name":"timer","on_end":"close"}]}]}
            """));
        game.Sample("offer..timer").Replace(-5);
        // Not waited for, so that the loop can look at the frames one by one and catch a popup
        // that flashes up.
        game.Host.Ask("offer").Forget();
        for (var frame = 0; frame < 60; frame++)
        {
            game.Headless.Frame();
            Assert.False(game.Sees("Offer"));
        }

        Assert.Empty(game.Client.Creatives);
        Assert.Equal(["creative_received [1]", "creative_action 1 close"], game.Triggers);
        Assert.Empty(game.Complaints);
    }

    /// <summary>
    /// The bar is saved / max, held at 1 when 130 of 100 are saved. Breaking is allowed from
    /// exactly min_break_amount, so 50 passes and 49.9 does not.
    /// </summary>
    [Theory]
    [InlineData(49.9, "Filling", 0.499, false)]
    [InlineData(50, "HalfFull", 0.5, true)]
    [InlineData(100, "Full", 1, true)]
    [InlineData(130, "Full", 1, true)]
    public void A_piggy_bank_shows_how_full_it_is(double saved, string stage, float bar, bool breakable)
    {
        var pot = game.Sample("piggy.piggy.layout[?(@.internal_name == 'pot')].value");
        (pot["accumulated_amount"], pot["max_amount"], pot["min_break_amount"]) = (saved, 100, 50);
        game.Client.Trigger("piggy_opt_in", null);
        game.Ask("piggy");
        game.Tap("PiggyIcon");

        // Filters the three stage pictures by what is visible, which also proves that no two show
        // together.
        Assert.Equal([stage], new[] { "Filling", "HalfFull", "Full" }.Where(game.Sees));
        Assert.Equal(bar, game.Host.Object.Find("Progress")!.Get<ControlSkin>()!.Face.Value, 0.0001f);
        Assert.Equal(breakable, game.Host.Object.Find("Break")!.Get<Button>()!.Interactable);
    }

    /// <summary>
    /// The button only expires the timer; the popup closes because the timer's on_end says so.
    /// </summary>
    [Fact]
    public void A_button_can_end_a_timer_before_its_time()
    {
        game.Server.LiveOps.Bundles.Publish("offer", BundleTests.Bundle("""
            {"kind":"popup","name":"Offer","components":[{"type":"creative_close","internal_name":"close"}],"children":[
              {"kind":"text","components":[{"type":"timer","internal_name":"timer","on_end":"close"}]},
              {"kind":"quiet_button","name":"End","on_click":"expire"}]}
            """));
        game.Ask("offer");
        game.Tap("End");

        Assert.Empty(game.Client.Creatives);
    }

    /// <summary>
    /// "forgotten" and "off" both lack a layout element, but only the active one is reported, and
    /// it keeps its written text. The suffixes stand for days, hours, minutes and seconds in that
    /// order, so "2S 59M" is 2 hours 59 minutes.
    /// </summary>
    [Fact]
    public void An_element_that_the_layout_forgot_is_reported_unless_it_is_switched_off()
    {
        game.Server.LiveOps.Bundles.Publish("offer", BundleTests.Bundle("""
            {"kind":"popup","name":"Offer","children":[
              {"kind":"text","name":"Own","text":"as written","components":[{"type":"text","internal_name":"forgotten"}]},
              {"kind":"text","active":false,"components":[{"type":"text","internal_name":"off"}]},
              {"kind":"text","name":"Term","components":[{"type":"text_term","internal_name":"title"}]},
              {"kind":"text","name":"Left","components":[{"type":"timer","internal_name":"timer","suffixes":["T","S","M","Z"]}]},
              {"kind":"close_button","name":"Close","components":[{"type":"close_button"}],"on_click":"close"}]}
            """));
        game.Ask("offer");
        var translations = game.Headless.Game.Translations;
        // The language changes while the popup is open, so the term has to be translated again and
        // not only when it is built.
        translations.Choose(translations.Languages[1].Name);

        Assert.Equal(["as written", translations.Get("Text/AddCoinsScreen_Title"), "2S 59M"], new[] { "Own", "Term", "Left" }.Select(game.Shown));
        Assert.Equal(["[KRNLiveOps][Popup] Can't find layoutElement for component (forgotten) in creative (Offer)."], game.Complaints);
        game.Tap("Close");
        Assert.Empty(game.Client.Creatives);
        // Closing with the close button adds no creative_action, unlike the close by a timer.
        Assert.Equal(["creative_received [1]"], game.Triggers);
    }
}
