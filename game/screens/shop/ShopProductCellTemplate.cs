/*
 * Builds one cell whose parts carry two placements, InWide for the tile and InTall for the row, so
 * the same objects serve both. Build makes the pictures, tags, figures and buttons and gives them
 * to a ShopProductCell, which writes the texts and switches the parts on and off. That cell also
 * calls Highlight each time its label is set, to change the looks without building anything anew.
 */
using Blackjack.Look;
using Engine;

namespace Blackjack;

/// <summary>A tile in a wide window, a row in a tall one.</summary>
static class ShopProductCellTemplate
{
    public static SceneObject Build(Style style)
    {
        var art = new ShopArt(style);
        // The order of the packs matters, since a cell shows the picture at its own index. In a
        // tile the offset grows with the height, so that all end on one line: a height of 200
        // gives 20 and one of 240 gives 60, both reaching 180 below the top. In a row the picture
        // shrinks to 72 percent of its height.
        var icons = art.Packs.Select(pack => Controls.New("Chips", pack.Look)
            .InWide(Flat.Top, 0, pack.Height - 180, 336, pack.Height)
            .InTall(Flat.Left, 14, 0, 160, pack.Height * 0.72f)).ToArray();

        var more = style.OfferTag("");
        var special = style.OfferTag("Text/Shop_SpecialOffer");
        var popular = style.PopularTag("Text/Shop_MostPopular", "star");
        var best = style.Tag("Text/Shop_BestValue", "star");
        var value = Figures(style, 38).TallHeight(42);
        var valueBefore = Controls.New("ChipsBefore", art.Struck).Sized(0, 28);
        var noAds = (style.Quiet with { Size = 22 }).Label("Text/Shop_NoAds", flow: TextFlow.Label).Sized(0, 31);
        var tags = Flat.Row(8, popular, best, special, more).Sized(0, 0);
        var details = Flat.New("Details", new VerticalLayout { ControlsWidth = true, ControlsHeight = true, Spacing = 2 })
            .InWide(Flat.Top, 0, -192, 344, 84)
            .InTall(Flat.Left, 188, 0, 200, 140)
            .With(tags, value, Flat.Row(12, valueBefore, noAds));
        // Must sit on the object with the vertical layout, which it looks up on itself. In a wide
        // window it takes the tags out of that column and gives them a place and size of their
        // own, which is why the row of tags is made with no size.
        details.Add(new ShopCellOrientationTweaks(tags, value.Get<Label>()!));

        var price = Figures(style, 27);
        var priceBefore = Controls.New("PriceBefore", art.Struck).Sized(0, 25);
        var prices = new ColumnsLayout { Spacing = 8, TallSpacing = 4, Alignment = Flat.Middle, ControlsWidth = true, ControlsHeight = true };
        // Both buttons get the same place from AtThePrice, because the cell shows only one of them
        // at a time.
        var buy = AtThePrice(style.QuietButton("Buy", ""))
            .With(Flat.New("Prices", prices).Filling(left: 8, right: 8).With(priceBefore, price.Sized(0, 32)));
        var watch = AtThePrice(style.QuietButton("Watch", "Text/Shop_Free", "video"));

        var cell = new ShopProductCell
        {
            ValueLabel = value.Get<Label>()!,
            PrediscountValueLabel = valueBefore.Get<ControlSkin>()!,
            PriceLabel = price.Get<Label>()!,
            PrediscountPriceLabel = priceBefore.Get<ControlSkin>()!,
            MoreValuePercentLabel = more.Get<ControlSkin>()!,
            BuyButton = buy.Get<Button>()!,
            BuyForAdButton = watch.Get<Button>()!,
            DisableAdsLabel = noAds,
            SpecialOfferLabel = special,
            MostPopularLabel = popular,
            BestValueLabel = best,
            HardcodedIconImages = icons,
        };
        // Both buttons share a handler: the cell raises BuyClicked with its item whichever way the
        // pack is paid for.
        buy.OnPriceClick(cell.OnBuyButtonClick);
        watch.OnClick(cell.OnBuyButtonClick);
        // The pictures go in first, so that the words and buttons lie over them.
        return Controls.New("Pack", style.Looks.Well, behaviour: cell).With(icons).With(details, buy, watch).WithSounds();
    }

    /// <summary>The shop's one gold surface, in a brighter frame.</summary>
    public static void Highlight(ShopProductCell cell, bool on, Style style)
    {
        // Each part is set for both values of the flag, so a call with false undoes everything
        // that a call with true has done.
        var frame = cell.Object.Get<ControlSkin>()!;
        frame.Face = frame.Face with { On = on };
        cell.BuyButton.Object.Get<ControlSkin>()!.Look = on ? style.Looks.PrimaryButton : style.Looks.QuietButton;
        // The price stands on the button, so its colour has to change together with the button's
        // look to stay readable.
        cell.PriceLabel.Format = cell.PriceLabel.Format with { Color = on ? style.TextOnAccent : style.Text };
        cell.PrediscountPriceLabel.Face = cell.PrediscountPriceLabel.Face with { On = on };
    }

    /// <summary>
    /// Makes a label without text, which ShopProductCell fills. It starts from the style's Level
    /// format and replaces only what is listed here.
    /// </summary>
    static SceneObject Figures(Style style, float size) => Flat.New("Figures", new Label(new TextFormat(style.Level)
    {
        Size = size,
        Align = TextAlign.Middle,
        Place = TextPlace.Middle,
        Flow = TextFlow.Label,
        Leading = 1.15f,
        Verbatim = true,
    }));

    static SceneObject AtThePrice(SceneObject button) =>
        button.InWide(Flat.Bottom, 0, 16, 344, 62, textSize: 29).InTall(Flat.Right, -14, 0, 162, 76, textSize: 25);
}
