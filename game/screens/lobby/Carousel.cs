using System.Numerics;
using Engine;

namespace Blackjack.Lobby;

/// <summary>Lets the tiles arrive one after the other, highlights the one in the middle, and keeps clear of the daily challenge.</summary>
sealed class Carousel : Component
{
    /// <summary>A tile turns gold on this last part of its way to the middle.</summary>
    const float Near = 60;

    public required PageView pages;
    public required ControlSkin dots;
    public required SceneObject dailyChallenge;

    /// <summary>Lets the tiles fade before they are cut off beside the daily challenge.</summary>
    public required SceneObject softEdge;

    readonly List<(FlatTransform Place, List<CanvasGroup> Gold)> tiles = [];

    protected override void OnStart()
    {
        var style = Game.Style;
        foreach (var (index, tile) in pages.Content.LivingChildren.Select(static child => child.Object).Index())
        {
            tiles.Add((tile.Place(), tile.GetBelow<CanvasGroup>().FindAll(static group => group.Name == TileTemplate.Gold)));
            Arrive(tile.Find(TileTemplate.Body)!, index * style.TileDelay);
        }

        Arrive(dailyChallenge.Find(TileTemplate.Body)!, 2 * style.TileDelay);
        dots.Text = new string('.', tiles.Count);
    }

    protected override void OnLateUpdate()
    {
        var place = Object.Place();
        var stage = Transform.Parent!.Object.Place();
        stage.SizeDelta = stage.SizeDelta with { Y = Game.Screen.IsWide || !dailyChallenge.Active ? 1000 : 1185 };
        softEdge.Active = dailyChallenge.Active && Game.Screen.IsWide;
        place.OffsetMax = place.OffsetMax with { X = softEdge.Active ? -LobbyScreenTemplate.BesideDailyChallenge : 0 };
        dots.Face = dots.Face with { Value = pages.CurrentPage };
        foreach (var (tile, gold) in tiles)
        {
            tile.SizeDelta = tile.SizeDelta with { X = Game.Screen.IsWide ? TileTemplate.Width : TileTemplate.TallWidth };
            var fromMiddle = place.ToLocal(tile.ToWorld(new(tile.Rect.X + (tile.Rect.Width / 2), 0, 0))).X;
            foreach (var part in gold) part.Alpha = Math.Clamp(1.1f - (MathF.Abs(fromMiddle) / Near), 0, 1);
        }
    }

    static void Arrive(SceneObject body, float delay)
    {
        var (style, group) = (Game.Style, body.Get<CanvasGroup>()!);
        group.Alpha = 0;
        group.Fade(1, style.TileComes).After(delay);
        body.Place().MoveAnchored(Vector2.Zero, style.TileComes).From(new(0, -style.TileWay)).After(delay);
    }
}
