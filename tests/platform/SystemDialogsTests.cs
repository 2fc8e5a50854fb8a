/*
 * Checks the system dialogs that lie over the game: how they are answered, that they stack, and
 * that they keep input from what is below. Answers are heard through a Receiver on a scene object
 * with a fixed name, while BackKey and a button count what gets through to the game.
 */
using Engine;
using Xunit;

namespace Platform.Tests;

public sealed class SystemDialogsTests
{
    [Theory]
    [InlineData("No", false)]
    [InlineData(null, true)]       // it could only be confirmed
    public void Closing_a_question_is_an_answer_and_there_is_only_one(string? no, bool yes)
    {
        using var game = HeadlessGame.Start();
        var heard = new Receiver();
        SceneObject.Create("NativePopupAndroidCallback", heard);

        SystemDialogs.Show("Title", "Message", "Yes", no);
        game.Run(seconds: 600);
        // Ten minutes without an answer must not settle the question by themselves.
        Assert.Empty(heard.Answers);

        SystemDialogs.Close();
        // The opposite answer comes too late: with "No" offered, Close has already answered false,
        // and this true must not be heard.
        SystemDialogs.Answer(!yes);
        game.Frame();
        Assert.Equal([yes], heard.Answers);
    }

    [Fact]
    public void The_game_below_a_question_gets_neither_touches_nor_keys()
    {
        using var game = HeadlessGame.Start();
        var (clicks, backs) = (0, 0);
        var everywhere = new Button();
        everywhere.Clicked += () => clicks++;
        game.Game.Scenes.First.Add(Flat.New("Game", new TouchReceiver(), new Picture(), everywhere, new BackKey(() => backs++)));

        SystemDialogs.Show("Title", "Message", "Yes", null);
        game.Run(seconds: 1);
        game.Game.Input.MovePointer(new(5));
        game.Game.Input.PressPointer();
        game.Frame();
        game.Game.Input.ReleasePointer();
        game.Play("""
            wait 1
            key Escape
            wait 1
            """);
        Assert.Equal((0, 0), (clicks, backs));
        Assert.Null(SystemDialogs.Top);

        game.Play("""
            tap Game
            key Escape
            """);
        // Without this second half, a button or key listener that never works would pass the check
        // for zero as well.
        Assert.Equal((1, 1), (clicks, backs));
    }

    [Fact]
    public void A_double_click_answers_one_question()
    {
        using var game = HeadlessGame.Start();
        SystemDialogs.Show("Below", "", "Yes", "No");
        SystemDialogs.Show("Above", "", "Yes", "No");
        game.Play("tap Yes");
        // Eight presses of two frames each follow at the place of the first Yes, and none may
        // answer the question that has just come to light.
        for (var quarterSecond = 0; quarterSecond < 15; quarterSecond += 2)
        {
            game.Game.Input.PressPointer();
            game.Frame();
            game.Game.Input.ReleasePointer();
            game.Frame();
        }

        Assert.Equal("Below", SystemDialogs.Top?.Title);
        game.Play("tap No");
        Assert.Null(SystemDialogs.Top);
    }

    sealed class BackKey(Action pressed) : Component
    {
        protected override void OnUpdate()
        {
            if (Game.Input.WasPressed("Escape")) pressed();
        }
    }

    sealed class Receiver : Component
    {
        public List<bool> Answers { get; } = [];

        /// <summary>
        /// Show is given no callback, so the names of the object and of these two methods are what
        /// ties them to the dialog.
        /// </summary>
        void OnOkAction() => Answers.Add(true);

        void OnCancelAction() => Answers.Add(false);
    }
}
