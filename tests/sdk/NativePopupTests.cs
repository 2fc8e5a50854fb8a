/*
 * Checks that answers to system dialogs reach the question they were given to. Open dialogs form a
 * stack: Answer closes the top one, and the matching task ends once the game has run. The tests
 * cover stacked questions, a question asked right after an answer, and one that could not be
 * shown.
 */
using Engine;
using KestRune;
using Platform;
using Xunit;

namespace Tests.Sdk;

public sealed class NativePopupTests
{
    [Fact]
    public void An_answer_is_for_the_question_on_top()
    {
        using var game = HeadlessGame.Start();
        var below = NativePopups.ShowPopup("Below", "", "Yes", "No");
        var above = NativePopups.ShowPopup("Above", "", "Yes", "No");

        SystemDialogs.Answer(yes: true);
        Assert.True(game.ResultOf(above));
        Assert.False(below.IsCompleted);
        Assert.Equal("Below", SystemDialogs.Top?.Title);
    }

    [Fact]
    public void A_question_asked_right_after_an_answer_does_not_get_that_answer()
    {
        using var game = HeadlessGame.Start();
        var first = NativePopups.ShowPopup("First", "", "Yes", "No");
        SystemDialogs.Answer(yes: true);
        // No frame has run since the answer, so it may still be on its way to the first question
        // when this one is asked.
        var second = NativePopups.ShowPopup("Second", "", "Yes", "No");
        Assert.True(game.ResultOf(first));
        Assert.False(second.IsCompleted);
    }

    [Fact]
    public void A_question_that_could_not_be_asked_takes_no_answer_from_another()
    {
        using var game = HeadlessGame.Start();
        var asked = NativePopups.ShowPopup("Asked", "", "Yes", "No");
        SystemDialogs.ChosenAnswer.Fail();
        var failed = NativePopups.ShowPopup("Failed", "", "Yes", "No");
        // The failure comes back in the task and not as an exception from ShowPopup.
        Assert.True(failed.IsFaulted);

        // The failed question must leave nothing behind that is waiting, or this answer would go
        // to it.
        SystemDialogs.Answer(yes: false);
        Assert.False(game.ResultOf(asked));
    }
}
