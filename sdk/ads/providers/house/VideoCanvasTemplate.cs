/*
 * Builds the object tree of a house ad and connects its two buttons: a tap on the film requests
 * the click, and the corner button requests the close. The canvas receives the same picture,
 * player and button that are placed in the tree, so what it changes later is what the user sees.
 */
using Engine;

namespace Kestrune.Ads.KestruneAds;

/// <summary>The film on a black ground, marked as an ad, with the close button in the corner.</summary>
static class VideoCanvasTemplate
{
    public static VideoCanvas Build(Style style)
    {
        var (display, player, tap, close) = (new Picture(), new MoviePlayer(), new Button(), style.Kit.NewButton());
        var canvas = new VideoCanvas(display, close, player);
        tap.Clicked += canvas.RequestClick;
        close.Clicked += canvas.RequestClose;
        canvas.Cover("KestruneAdsCanvas", CoveringScreen.AdOrder,
            Flat.New("Ground", new GlassPane(), new Picture(Color.Black)).Filling(),
            Flat.New("Video", display, player, tap),
            Flat.New("Corners", new Zoomed()).Filling().With(
                Flat.Row(0, style.PopularTag("Text/Ad_Tag", "video")).At(Flat.TopLeft, style.Margin, -22, 300, style.IconButtonSize),
                style.IconButton("AdClose", "close", close)
                    .At(Flat.TopRight, -style.Margin, -22, style.IconButtonSize, style.IconButtonSize)));
        return canvas;
    }
}
