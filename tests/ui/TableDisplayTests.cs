/*
 * Checks that the table's layout fits its window. One test builds the whole table screen, resizes
 * the game, runs a frame and compares the places of the buttons in window coordinates, which
 * AreaOf works out; the other lays out a long balance with the label's own format and compares its
 * width with the label's room. Both run headless and fill the style with the theme before a
 * template reads it.
 */
using Blackjack;
using Blackjack.Look;
using KestRune.UI;
using Xunit;

namespace Engine.Tests;

public sealed class TableDisplayTests
{
    static readonly string[] Bar = ["Lobby", "AddCoins", "Level", "Quests", "DailyChallenge", "Settings", "AdsRemoval"];

    [Theory]
    [InlineData(1600, 1000)]
    [InlineData(2560, 1080)]
    [InlineData(1250, 1000)]
    [InlineData(1024, 768)]
    [InlineData(1000, 1000)]
    [InlineData(900, 1600)]
    [InlineData(540, 960)]
    [InlineData(768, 1024)]
    public void In_windows_of_every_shape_all_controls_are_in_view_and_none_covers_another(int width, int height)
    {
        using var game = HeadlessGame.Start();
        Theme.Fill(game.Game.Style);
        var screen = GameScreenTemplate.Build(game.Game.Style);
        foreach (var name in Bar) screen.Find(name)!.Active = true;
        game.Game.Scenes.First.Add(Flat.New("Display", new CanvasScaler(), new Canvas(), new ScreenManager()).With(screen));
        game.Resize(width, height);
        game.Frame();

        // Only controls of one group are compared with each other, so "Deal" and "Hit" may take
        // the same place.
        string[][] groups =
        [
            [.. Bar, "Clear", "Deal", "AutoDeal"],
            [.. Bar, "Double", "Hit", "Stand", "Split", "Hint", "StopAutoDeal"],
            ["InsureYes", "InsureNo", "Hint", "StopAutoDeal"],
        ];
        foreach (var together in groups)
        {
            var places = together.Select(name => (Name: name, Area: AreaOf(screen.Find(name)!))).ToArray();
            foreach (var (name, area) in places)
            {
                Assert.True(area.X >= 0 && area.Y >= 0 && area.Right <= width && area.Top <= height, $"{name} is cut off: {area}");
                // Neighbours that merely touch share an area without width or height, which
                // doesn't count as covering.
                var covered = places.Where(other => other.Name != name && area.Shared(other.Area) is { Width: > 0, Height: > 0 });
                Assert.Empty(covered);
            }
        }
    }

    [Theory]
    [InlineData("12,345,678,901")]
    [InlineData("1,000,000,000,000,000")]
    public void A_long_balance_stays_off_its_button(string credits)
    {
        using var game = HeadlessGame.Start();
        Theme.Fill(game.Game.Style);
        var label = TopBarTemplate.Balance(game.Game.Style).Find("Credits")!;
        var room = label.Place().SizeDelta;
        var laid = new RichText(game.Game.Style.Fonts, credits, label.Get<Label>()!.Format).Layout(room.X, room.Y);
        // A thousandth more is let through for rounding: in a room of 300, a text of 300.3 still
        // fits.
        Assert.InRange(laid.Size.X, 0, room.X * 1.001f);
    }

    /// <summary>
    /// One scale serves both directions, so the result holds for controls that are scaled evenly
    /// and not turned: at 0.5, a rect of 200 by 80 becomes 100 by 40.
    /// </summary>
    static Box AreaOf(SceneObject control)
    {
        var place = control.Place();
        var corner = System.Numerics.Vector3.Transform(new(place.Rect.X, place.Rect.Y, 0), place.ToWindow);
        var scale = place.ToWindow.M11;
        return new(corner.X, corner.Y, place.Rect.Width * scale, place.Rect.Height * scale);
    }
}
