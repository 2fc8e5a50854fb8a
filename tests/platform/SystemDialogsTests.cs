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
        Assert.Empty(heard.Answers);

        SystemDialogs.Close();
        SystemDialogs.Answer(!yes);
        game.Frame();
        Assert.Equal([yes], heard.Answers);
    }

    sealed class Receiver : Component
    {
        public List<bool> Answers { get; } = [];

        void OnOkAction() => Answers.Add(true);

        void OnCancelAction() => Answers.Add(false);
    }
}
