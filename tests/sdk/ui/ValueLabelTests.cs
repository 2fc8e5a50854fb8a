/*
 * Checks how a number label counts from the shown number to a new one and how its companion notice
 * tells the change. The constructor puts both labels in a headless game's first scene and links
 * them, and the tests then let game time pass between setting a value and reading the text. The
 * count lasts 0.2 seconds here, which fixes the intermediate figures.
 */
using Engine;
using KestRune.UI;
using Xunit;

namespace KestRune.Tests;

public sealed class ValueLabelTests : IDisposable
{
    readonly HeadlessGame game = HeadlessGame.Start();
    readonly KestruneValueLabel value = new() { duration = 0.2f };
    readonly KestruneValueNotificationLabel notice;

    public ValueLabelTests()
    {
        var clip = new Clip("Off", 0);
        notice = new()
        {
            label = new Label(game.Game.Style.Body),
            offAnimation = clip,
            openAnimation = new Clip("Open", 0.1f),
        };
        game.Game.Scenes.First.Add(Flat.New("Balance", new Label(game.Game.Style.Body), value).With(Flat.New("Notice", notice.label, notice)));
        value.notificationLabel = notice;
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void It_counts_from_the_shown_number_and_rounds_down()
    {
        var shown = new List<string>();
        value.SetValue(100, animate: false);
        value.onValueChanged += () => shown.Add(value.Label.Text);
        value.SetValue(0, animate: true);
        game.Run(0.5);
        // From 100 to 0 in 0.2 seconds is twelve frames of 8.33 at 60 a second: 91.67 is shown as
        // 91, then 83.33 as 83. The order is compared as numbers because as text "9" would sort
        // above "83".
        Assert.Equal("0", shown[^1]);
        Assert.Equal(shown, shown.OrderDescending(Comparer<string>.Create(static (a, b) => int.Parse(a).CompareTo(int.Parse(b)))));
        Assert.Equal(["91", "83"], shown[..2]);
        Assert.Equal("-100", notice.label.Text);
    }

    [Theory]
    [InlineData(true, "0")]
    [InlineData(false, "40")]
    public void A_tester_sets_a_number_with_or_without_counting(bool animate, string atOnce)
    {
        value.SetValue(0, animate: false);
        value.Object.Add(new KestruneValueLabelTester { value = 40, animate = animate }).SetBalance();
        Assert.Equal(atOnce, value.Label.Text);
        game.Run(0.5);
        Assert.Equal("40", value.Label.Text);
    }

    [Fact]
    public void Counts_that_follow_one_another_tell_the_whole_change()
    {
        // The second value arrives halfway through the first count, and the notice must say +250
        // from the starting 0, not +150 from 100. Switching the object off and on ends the count
        // at its target.
        value.SetValue(100, animate: true);
        game.Run(0.1);
        value.SetValue(250, animate: true);
        Assert.Equal("+250", notice.label.Text);
        value.Object.Active = false;
        value.Object.Active = true;
        Assert.Equal("250", value.Label.Text);
    }

    [Theory]
    [InlineData(1_234_567, "<mspace=0.6em>1<mspace=0.3em>,<mspace=0.6em>234<mspace=0.3em>,<mspace=0.6em>567")]
    [InlineData(-12, "<mspace=0.6em>-12")]
    public void Figures_keep_their_width(long number, string text)
    {
        (value.monospaceFont, value.useCommaSeparatorFormat) = (true, true);
        (value.monospaceWidth, value.commaSeparatorMonospaceWidth) = (0.6f, 0.3f);
        value.SetValue(number, animate: false);
        Assert.Equal(text, value.Label.Text);
    }
}
