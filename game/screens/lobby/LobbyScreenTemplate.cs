/*
 * Builds the lobby's object tree and wires its parts. A row of tiles is paged by a PageView, which
 * the Carousel component follows each frame; LobbyScreen later fills that same row through its
 * list view. Carousel also resizes the stage and reads the daily challenge tile, so the nesting
 * and the measures here have to agree with it.
 */
using Blackjack.Look;
using Engine;

namespace Blackjack.Lobby;

/// <summary>A place that fills the window: the tables side by side, and the daily challenge at their right or below them.</summary>
static class LobbyScreenTemplate
{
    /// <summary>What the carousel leaves free at its right in a wide window.</summary>
    public const float BesideDailyChallenge = 320;

    const float TilesTop = 118;
    const float BetweenTiles = 24;

    /// <summary>Above and below the tiles, for their rise and their shine.</summary>
    const float Air = 46;

    const float Darkness = 0.5f;

    public static SceneObject Build(Style style)
    {
        var layout = new HorizontalLayout { Spacing = BetweenTiles, Alignment = Flat.Left };
        var row = Flat.New("Tables", layout, new FitToContent { Width = Fit.Preferred }).At(Flat.Left, 0, 0, 0, TileTemplate.Height);
        var (previous, next) = (style.IconButton("Previous", "back"), style.IconButton("Next", "next"));
        var pages = new PageView(row) { Centered = true, Previous = previous.Get<Button>(), Next = next.Get<Button>() };
        // In a wide window it takes 28 + 288 = 316 from the right, within the 320 that
        // BesideDailyChallenge keeps free. In a tall one it ends at 960 + 204 = 1164, within the
        // 1185 that Carousel gives the stage.
        var daily = TileTemplate.DailyChallenge(style)
            .InWide(Flat.TopRight, -28, -TilesTop, 288, TileTemplate.Height).InTall(Flat.Top, 0, -960, 625, 204);
        // The tiles end at 118 + 714 = 832 and the daily challenge starts at 960 in a tall window;
        // the dots, from 872 to 940, fit between.
        var dots = Controls.New("Dots", Tiles.Dots).At(Flat.Top, 0, -872, 150, 68);

        // A strip of the backdrop itself, darkened as much, whose sides fade.
        var softEdge = Flat.New("SoftEdge", new GlassPane { SideFade = 0.5f, Darkness = Darkness, Touchable = false })
            .At(Flat.TopRight, 28, Air - TilesTop, 56, TileTemplate.Height + (2 * Air));
        var motion = new Carousel { pages = pages, dots = dots.Get<ControlSkin>()!, dailyChallenge = daily, softEdge = softEdge };
        var carousel = Flat.New("Carousel", motion).Filling().With(
            Flat.New("Pages", new Picture(Color.Clear), new Mask(), pages)
                .Stretched(Flat.Top, TilesTop - Air, TileTemplate.Height + (2 * Air)).With(row),
            softEdge,
            dots.With(previous.At(Flat.Left, -80, 0, 68, 68), next.At(Flat.Right, 80, 0, 68, 68)));

        // Made before the parts, as the Close button needs its method. The list and the PageView
        // share the row, so a tile made there can also be a page.
        var screen = new LobbyScreen
        {
            Transparent = true,
            tileListView = new(row.Transform, TileTemplate.Table(style).WithSounds()),
            dailyChallengeTile = daily.Get<DailyChallengeTileCell>()!,
            scrollSnap = pages,
        };
        var veil = style.Veil();
        veil.Get<GlassPane>()!.Darkness = Darkness;
        // Carousel takes its parent for the stage and rewrites the height, so 1000 holds only
        // until its first update, and nothing may be put between the two.
        var parts = Flat.New("Parts", new Zoomed()).Filling().With(
            Flat.New("Stage").Stretched(Flat.Middle, 0, 1000).With(carousel, daily),
            style.IconButton("Close", "close").OnClick(screen.Close).InWide(Flat.TopLeft, 28, -22, 68, 68).InTall(Flat.TopLeft, 21, -22, 68, 68),
            (style.Title with { Size = 42 }).Label("Text/LobbyScreen_Title", flow: TextFlow.Label)
                .InWide(Flat.TopLeft, 120, -22, 800, 68).InTall(Flat.TopLeft, 110, -22, 530, 68));
        var come = new Clip("Come", style.BackdropComes).Change(ScreenMotions.Alpha, Keys.From(0f).To(style.BackdropComes, 1));
        return Flat.New("LobbyScreen", screen).Filling().With(veil, parts).Moving(come, ScreenMotions.FadingOut(style.TilesGo));
    }
}
