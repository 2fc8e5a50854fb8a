using System.Numerics;
using Engine;

namespace Blackjack.Lobby;

/// <summary>Lets the tiles arrive one after the other, highlights the chosen one, and keeps clear of the daily challenge.</summary>
sealed class Carousel : Component
{
    /// <summary>A tile of which less than this is in view is shown only while the row moves.</summary>
    const float Sliver = 40;

    /// <summary>Tiles become as narrow as this where one more of them then stands whole, as all five do at 21:9.</summary>
    const float Narrowest = 372;

    /// <summary>Enough to have a tile's pictures painted before it moves into view.</summary>
    const float Unseen = 0.001f;

    // As much as stands left of the close button; in a tall window so much that a phone's first tile stands in the middle.
    static readonly Padding WideEnds = new(28, 28, 0, 0);
    static readonly Padding TallEnds = new(110, 110, 0, 0);

    public required PageView pages;
    public required ControlSkin dots;
    public required SceneObject dailyChallenge;

    /// <summary>Lets the tiles fade before they are cut off beside the daily challenge.</summary>
    public required SceneObject softEdge;

    readonly List<(FlatTransform Place, CanvasGroup Whole, List<CanvasGroup> Gold)> tiles = [];

    protected override void OnStart()
    {
        var style = Game.Style;
        foreach (var (index, tile) in pages.Content.LivingChildren.Select(static child => child.Object).Index())
        {
            var gold = tile.GetBelow<CanvasGroup>().FindAll(static group => group.Name == TileTemplate.Gold);
            tiles.Add((tile.Place(), tile.Get<CanvasGroup>()!, gold));
            Arrive(tile.Find(TileTemplate.Body)!, index * style.TileDelay);
        }

        Arrive(dailyChallenge.Find(TileTemplate.Body)!, 2 * style.TileDelay);
        dots.Text = new string('.', tiles.Count);
    }

    protected override void OnLateUpdate()
    {
        var (place, wide) = (Object.Place(), Game.Screen.IsWide);
        var stage = Transform.Parent!.Object.Place();
        stage.SizeDelta = stage.SizeDelta with { Y = wide || !dailyChallenge.Active ? 1000 : 1185 };
        softEdge.Active = dailyChallenge.Active && wide;
        place.OffsetMax = place.OffsetMax with { X = softEdge.Active ? -LobbyScreenTemplate.BesideDailyChallenge : 0 };
        var row = pages.Content.Object.Get<HorizontalLayout>()!;
        row.Padding = wide ? WideEnds : TallEnds;
        var width = wide ? WidthIn(place.Size.X - row.Padding.Left - row.Padding.Right, row.Spacing) : TileTemplate.TallWidth;
        dots.Face = dots.Face with { Value = pages.CurrentPage };
        var turn = Game.Clock.FrameSeconds / Game.Style.StateFades;
        for (var i = 0; i < tiles.Count; i++)
        {
            var (tile, whole, gold) = tiles[i];
            tile.SizeDelta = tile.SizeDelta with { X = width };
            var fromMiddle = place.ToLocal(tile.ToWorld(new(tile.Rect.X + (tile.Rect.Width / 2), 0, 0))).X;
            var inView = ((place.Size.X + tile.Size.X) / 2) - MathF.Abs(fromMiddle);
            whole.Alpha = pages.Arrived ? Math.Clamp((inView / Sliver) - 1, Unseen, 1) : 1;
            whole.BlocksTouches = inView > Sliver;
            var chosen = i == pages.CurrentPage && pages.Arrived;
            foreach (var part in gold) part.Alpha = Math.Clamp(part.Alpha + (chosen ? turn : -turn), 0, 1);
        }
    }

    float WidthIn(float room, float gap)
    {
        var whole = Math.Max(1, Math.Min(tiles.Count, (int)((room + gap) / (Narrowest + gap))));
        return Math.Min(TileTemplate.Width, ((room + gap) / whole) - gap);
    }

    static void Arrive(SceneObject body, float delay)
    {
        var (style, group) = (Game.Style, body.Get<CanvasGroup>()!);
        group.Alpha = 0;
        group.Fade(1, style.TileComes).After(delay);
        body.Place().MoveAnchored(Vector2.Zero, style.TileComes).From(new(0, -style.TileWay)).After(delay);
    }
}
