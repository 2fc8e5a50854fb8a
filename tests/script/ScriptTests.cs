/*
 * Plays short scripts against a headless game and checks what was clicked, how much game time
 * passed and what an error says. The constructor builds a screen with a scrolling list of twenty
 * rows and two buttons at the bottom. A click adds the button's name to heard and changes its
 * label, so a test can follow both the order of clicks and what a script sees. A failing step or
 * an unreadable line surfaces from Play as a ScriptException.
 */
using System.Numerics;
using Xunit;

namespace Engine.Tests;

public sealed class ScriptTests : IDisposable
{
    readonly HeadlessGame game = HeadlessGame.Start();
    readonly List<string> heard = [];

    public ScriptTests()
    {
        var rows = Flat.New("Rows").At(Flat.TopLeft, 0, 0, 300, 2000);
        // The rows are 100 apart and the list is 400 high, so only rows 0 to 3 are in view at
        // first. Row_17 begins at 1700 and can be touched only after scrolling.
        for (var row = 0; row < 20; row++) rows.Add(Button($"Row_{row}").At(Flat.TopLeft, 0, row * -100, 300, 90));
        var list = Flat.New("List", new Picture(), new Mask(), new ScrollView(rows)).At(Flat.TopLeft, 0, 0, 300, 400).With(rows);
        game.Game.Scenes.First.Add(Flat.New("Screen", new TouchReceiver()).Filling().With(
            list,
            Button("Deal").At(Flat.BottomRight, 0, 0, 200, 100),
            Button("Hit").At(Flat.BottomLeft, 0, 0, 200, 100)));
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_script_waits_for_controls_scrolls_to_them_and_sees_what_they_show()
    {
        var deal = game.Game.Scenes.Find("Deal")!.Get<Button>()!;
        deal.Interactable = false;
        // Not awaited, because the delay runs on the game's clock, which moves on only while the
        // script is played.
        SwitchOn(deal, afterSeconds: 3).Forget();

        game.Play("""
            try Deal
            tap Deal
            expect Deal Deal was clicked

            tap Row_17
            resize 900x1600
            tap Hit
            """);

        // Deal is heard once: the try finds it switched off and goes on without a click or an
        // error, and the tap waits until it can be touched.
        Assert.Equal(["Deal", "Row_17", "Hit"], heard);
        // The lower bound shows that the tap waited for the button, the upper one that no step
        // lost much time after it.
        Assert.InRange(game.Game.Clock.SinceStart.TotalSeconds, 3, 3.5);
    }

    [Fact]
    public void A_drag_moves_what_it_holds()
    {
        var list = game.Game.Scenes.Find("List")!.Get<ScrollView>()!;
        game.Play("drag Row_2 0 150");
        Assert.InRange(list.Distance.Y, 100, 400);
        // The drag begins on a row that is itself a button, and must not count as a click on it.
        Assert.Empty(heard);
    }

    [Fact]
    public void A_mouse_that_moves_meanwhile_does_not_drag_the_finger_away()
    {
        // Moves the pointer to (10, 10) in each frame, far from Deal, so the tap succeeds only if
        // its finger is kept apart from the mouse.
        game.Game.Scenes.First.Add(new SceneObject("Mouse", new RestlessMouse()));
        game.Play("tap Deal");
        Assert.Equal(["Deal"], heard);
    }

    [Fact]
    public void A_pause_puts_the_game_aside_for_its_time()
    {
        game.Game.Lifecycle.PauseChanged += paused => heard.Add($"{paused} {game.Game.Clock.SinceStart.TotalSeconds:0}");
        game.Play("pause 60");
        // The clock counts the pause: it begins at 0 and ends at 60, rounded to whole seconds by
        // the format.
        Assert.Equal(["True 0", "False 60"], heard);
    }

    /// <summary>
    /// Lines are counted from 1. In an expect, the first word is the name and all the rest is the
    /// text, so the second case looks for "Deal me in" on the button Deal.
    /// </summary>
    [Theory]
    [InlineData("wait 1\ntap Stand", "Line 2, \"tap Stand\", failed: \"Stand\" could not be touched for 10 seconds.")]
    [InlineData("expect Deal Deal me in", "Line 1, \"expect Deal Deal me in\", failed: it shows \"Deal\".")]
    [InlineData("expect Stand Stand", "Line 1, \"expect Stand Stand\", failed: there is no \"Stand\".")]
    public void A_step_that_fails_is_named(string steps, string message) =>
        Assert.Equal(message, Assert.Throws<ScriptException>(() => game.Play(steps)).Message);

    [Theory]
    [InlineData("tap")]
    [InlineData("wait soon")]
    [InlineData("wait -1")]
    [InlineData("resize 900")]
    [InlineData("resize 0x100")]
    [InlineData("drag Deal 5")]
    [InlineData("expect Deal")]
    [InlineData("click Deal")]
    public void A_line_that_is_no_step_is_refused_before_anything_is_played(string line)
    {
        // The first line is valid and would click Hit. As nothing is heard, the whole script must
        // have been read before its first step was played.
        var error = Assert.Throws<ScriptException>(() => game.Play($"tap Hit\n{line}"));
        Assert.StartsWith($"Line 2: \"{line}\" is no step.", error.Message, StringComparison.Ordinal);
        Assert.Empty(heard);
    }

    SceneObject Button(string name)
    {
        var label = new Label(game.Game.Style.Body, name);
        var button = new Button();
        button.Clicked += () =>
        {
            heard.Add(name);
            label.Text = $"{name} was clicked";
        };
        return Flat.New(name, new Picture(), button).With(Flat.New("Label", label).Filling());
    }

    async Task SwitchOn(Button button, int afterSeconds)
    {
        await game.Game.Clock.Delay(TimeSpan.FromSeconds(afterSeconds));
        button.Interactable = true;
    }

    sealed class RestlessMouse : Component
    {
        protected override void OnUpdate() => Game.Input.MovePointer(new(10));
    }
}
