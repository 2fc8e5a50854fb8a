/*
 * Checks which chips the betting tray offers, which look a value gets and how the row is laid out
 * and scrolled. Each test sets the table's limits first and then builds a tray with NewTray, which
 * reads the player's credit from a fresh profile. Layout tests also set the window's size before
 * that and let time pass before they measure.
 */
using Blackjack;
using Blackjack.Look;
using Engine;
using KestRune.UI;
using Xunit;

namespace Tests.Table;

public sealed class ChipTrayTests : IDisposable
{
    readonly HeadlessGame game = HeadlessGame.Start();
    readonly TablePieces pieces;

    public ChipTrayTests() => pieces = new(new TableArt(game.Game.Style.Fonts, TableRoom.GardenRoom));

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(0, "100 250 500 1000 2500")]
    [InlineData(1, "100 250 500 1000 2500")]
    [InlineData(1_000_000, "100 250 500 1000 2500 5000 10000")]
    public void The_tray_offers_what_the_table_and_the_purse_allow(long credit, string offered)
    {
        // The table's limits leave out chips below 100 and above 10,000. Credit shortens the row
        // further, but an empty purse still sees the chips up to 2,500.
        GameHost.Current.TableConfig = new RegularGameTableConfig { MinDenomination = 100, MaxDenomination = 10_000 };
        var tray = NewTray(pieces.Chips, credit);
        Assert.Equal(offered, string.Join(' ', tray.AvailableChips.Select(chip => chip.Value)));
        game.Run(seconds: 2);
        Assert.False(tray.IsRightChipsAvailable);
        Assert.Empty(game.Lines);
    }

    [Theory]
    [InlineData(30, 5, 100, 4)]
    [InlineData(30, 25, 25, 2)]
    [InlineData(30, 100, 25_000_000_000, 29)]
    [InlineData(15, 25, 25, 2)]
    [InlineData(15, 25, 500, 1)]
    [InlineData(15, 25, 1_000, 7)]
    [InlineData(15, 25, 25_000_000_000, 14)]
    public void A_value_has_the_look_of_its_place_above_the_smallest_chip(int looks, long least, long value, int look)
    {
        GameHost.Current.TableConfig = new RegularGameTableConfig { MinDenomination = least, MaxDenomination = long.MaxValue };
        // The chips are renamed to their position in the set, so the name of a created chip tells
        // which look was chosen. The greatest value gets the last look, 29 of thirty or 14 of
        // fifteen.
        var set = new ChipSet("Few", [.. pieces.Chips.DynamicChips.Take(looks).Select(Numbered)]);
        Assert.Equal($"{look}", NewTray(set, credit: 0).CreateChip(value).Name);
    }

    [Theory]
    [InlineData(25)]
    [InlineData(100)]
    [InlineData(2_500)]
    public void A_chip_looks_the_same_at_every_table_that_offers_it(long least)
    {
        GameHost.Current.TableConfig = new RegularGameTableConfig { MinDenomination = least, MaxDenomination = long.MaxValue };
        // The set is arranged from the table's smallest chip, and the looks must still match the
        // positions in the full list of values. As this holds for each least value, a chip looks
        // the same at all three tables.
        var tray = NewTray(new ChipSet("All", [.. pieces.Chips.DynamicChips.Select(Numbered)]).ArrangedFrom(least), credit: 0);
        // Positions are given out before the filter, so they count from the start of the full list
        // and not from the first chip on offer.
        var offered = tray.ChipValues.Index().Where(chip => chip.Item >= least);
        Assert.All(offered, chip => Assert.Equal($"{chip.Index}", tray.CreateChip(chip.Item).Name));
    }

    [Fact]
    public void The_tray_is_no_wider_than_its_chips_need()
    {
        game.Resize(2000, 1000);
        GameHost.Current.TableConfig = new RegularGameTableConfig { MinDenomination = 5, MaxDenomination = 250 };
        var tray = NewTray(pieces.Chips, credit: 1_000_000);
        game.Run(seconds: 2);
        // The visible list must be as wide as the row inside it, within one unit, and then nothing
        // is left to scroll to on either side.
        Assert.Equal(tray.Object.Find("Chips")!.Place().Size.X, tray.Object.Find("ChipList")!.Place().Size.X, tolerance: 1f);
        Assert.False(tray.IsLeftChipsAvailable || tray.IsRightChipsAvailable);
    }

    [Fact]
    public void A_row_too_long_for_the_window_lies_still_from_the_start_and_later_slides()
    {
        // The window is too narrow for the row. It must be at its resting place within 0.1 seconds
        // and still be there after 2, with more chips to the left and none to the right.
        game.Resize(540, 960);
        GameHost.Current.TableConfig = new RegularGameTableConfig { MinDenomination = 5, MaxDenomination = 250 };
        var tray = NewTray(pieces.Chips, credit: 1_000_000);
        var row = tray.Object.Find("Chips")!.Transform;
        game.Run(seconds: 0.1);
        var start = row.Position.X;
        game.Run(seconds: 2);
        Assert.Equal(start, row.Position.X);
        Assert.True(tray.IsLeftChipsAvailable && !tray.IsRightChipsAvailable);

        // Scrolls to the other end without animation, so that setting up the tray again has a way
        // to go. One frame later the row must be in the half nearer to where it was scrolled,
        // which a jump back to the start would fail.
        tray.Object.GetBelow<PageView>().Single().GoToPage(0, animated: false);
        var scrolled = row.Position.X;
        tray.SetupDenomination();
        game.Frame();
        Assert.InRange(row.Position.X, (start + scrolled) / 2, scrolled);
    }

    static SceneObject Numbered(SceneObject chip, int number)
    {
        chip.Name = $"{number}";
        return chip;
    }

    ChipsController NewTray(ChipSet chips, long credit)
    {
        // The screen manager and the camera stand exist before the tray is built, and Initialize
        // comes last because it needs the controller that the template brings. The result is the
        // shared instance, so a second call in one test would not give an independent tray.
        game.Game.Scenes.First.Add(new SceneObject("Display", new ScreenManager()));
        var camera = new SceneObject("Camera", new CameraStand(new Camera()));
        game.Game.Scenes.First.Add(ChipTrayTemplate.Build(game.Game.Style, chips, new TableLight(), camera.Get<CameraStand>()!));
        ChipsController.Instance.Initialize(new PlayerProfile { Credit = credit }, "");
        return ChipsController.Instance;
    }
}
