/*
 * Checks how a stack of chips shows a bet: how many chips are visible, where they lie, what the
 * label says and how the first chip brings in shadow and plate. Stacks and chips are copies of the
 * pieces built once per test, so changing one leaves the pattern alone. Animations need game time,
 * so tests run the game before they measure.
 */
using Blackjack;
using Blackjack.Look;
using Engine;
using Xunit;

namespace Tests.Table;

public sealed class ChipsTests : IDisposable
{
    readonly HeadlessGame game = HeadlessGame.Start();
    readonly TablePieces pieces;

    public ChipsTests() => pieces = new(new TableArt(game.Game.Style.Fonts, TableRoom.GardenRoom));

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(0.02)]
    [InlineData(0)]
    public void A_large_bet_shows_its_newest_chips_and_counts_them_all(double secondsBetweenChips)
    {
        var stack = NewStack();
        // The values 1 to 25 tell the chips apart. Twenty stay visible, the newest with 6 to 25,
        // while the label counts the hidden ones too: 325. Animated and plain chips alternate, so
        // both kinds have to settle in the same order, even with no time between them.
        for (var i = 1; i <= 25; i++)
        {
            stack.AddChip(ChipOf(i), animated: i % 2 == 0);
            game.Run(secondsBetweenChips);
        }

        game.Run(seconds: 1);
        var shown = stack.Chips.Where(chip => chip.Object.Active).ToArray();
        Assert.Equal(Enumerable.Range(6, 20).Select(value => (long)value), shown.Select(chip => chip.Value));
        Assert.All(shown, (chip, place) => Assert.Equal(place * ChipStack.ChipHeight, chip.Transform.LocalPosition.Y, tolerance: 1e-5f));
        Assert.Equal("325", LabelOf(stack));

        // A value set from outside lasts until the next chip, which brings back the sum of the
        // chips: 325 + 5, not 1,234,567 + 5.
        stack.SetCustomValue(1_234_567);
        Assert.Equal("1,234,567", LabelOf(stack));
        stack.AddChip(ChipOf(5), animated: false);
        Assert.Equal("330", LabelOf(stack));
        stack.Clear();
        game.Frame();
        Assert.Equal("", LabelOf(stack));
        Assert.Empty(game.Lines);
    }

    /// <summary>A split or a double down copies the bet as it lies.</summary>
    [Fact]
    public void However_many_chips_are_laid_at_once_they_all_lie_when_the_first_card_comes()
    {
        var stack = NewStack();
        // All hundred are added before a frame passes. After 1.1 seconds twenty must be left, the
        // topmost at 19 chip heights because the lowest lies at 0.
        for (var i = 0; i < 100; i++) stack.AddChip(ChipOf(10), animated: true);
        game.Run(seconds: 1.1);
        var shown = stack.Chips.Where(static chip => chip.Object.Active).ToArray();
        Assert.Equal(20, shown.Length);
        Assert.Equal(19 * ChipStack.ChipHeight, shown.Max(static chip => chip.Transform.LocalPosition.Y), tolerance: 1e-5f);
    }

    [Fact]
    public void The_first_chip_of_a_bet_brings_the_shadow_and_the_plate()
    {
        var stack = NewStack();
        var shadow = stack.Object.Find("Shadow")!.Get<MeshRenderer>()!;
        var plate = stack.Object.Find("Value")!.Transform;
        // The second round shows that clearing takes shadow and plate back to nothing, so the next
        // first chip brings them in again.
        for (var round = 0; round < 2; round++)
        {
            stack.AddChip(ChipOf(10), animated: true);
            game.Run(seconds: 0.05);
            Assert.InRange(shadow.Material.Tint.W, 0, 0.1f);
            Assert.Equal(0, plate.LocalScale.X);

            game.Run(seconds: 0.4);
            Assert.Equal((0.85f, 1), (shadow.Material.Tint.W, plate.LocalScale.X));
            stack.Clear();
            game.Run(seconds: 0.2);
        }
    }

    [Fact]
    public void A_copied_stack_looks_the_same_and_goes_its_own_way()
    {
        var stack = NewStack();
        for (var i = 0; i < 12; i++) stack.AddChip(ChipOf(10), animated: false);
        // Twelve chips are cut down to seven visible ones, and the work must be over within the
        // 0.1 seconds.
        var reducing = stack.SetMaxNumberOfChips(7);
        game.Run(seconds: 0.1);
        Assert.True(reducing.Ended);

        var copy = stack.Object.Copy().Get<ChipStack>()!;
        // The copy keeps the limit of seven, so its new chip pushes another out of sight. Its
        // label goes from 120 to 145, and the first stack keeps 120.
        copy.AddChip(ChipOf(25), animated: false);
        game.Run(seconds: 0.1);
        Assert.Equal((7, 7), (stack.Chips.Count(chip => chip.Object.Active), copy.Chips.Count(chip => chip.Object.Active)));
        Assert.Equal(("120", "145"), (LabelOf(stack), LabelOf(copy)));

        // A copy made after the value was switched off must not let its plate grow in again, hence
        // the wait before the scale is read.
        stack.DisableValueDisplaying();
        game.Frame();
        var late = stack.Object.Copy();
        game.Run(seconds: 0.2);
        Assert.Equal(0, late.Find("Value")!.Transform.LocalScale.X);
    }

    ChipStack NewStack() => pieces.ChipStack.Copy().Get<ChipStack>()!;

    Chip ChipOf(long value)
    {
        // The first look serves for all values, as these tests tell chips apart by value and not
        // by appearance.
        var chip = pieces.Chips.DynamicChips[0].Copy().Get<Chip>()!;
        chip.Value = value;
        return chip;
    }

    static string LabelOf(ChipStack stack) => stack.Object.GetBelow<ValueLabel>().Single().Text;
}
