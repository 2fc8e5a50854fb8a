/*
 * Builds the two screens that go with the notebook: the one on which a round is answered, and the
 * calendar's, which has no controls. The game screen component is made first, then the answer
 * buttons, which enter themselves in its dictionary and report their clicks to it. Question,
 * answers and results hang from the bottom of the window and the top bar from the top, each group
 * with its own room for a banner.
 */
using Engine;
using Kestrune.Ads;
using static Blackjack.MainScreenButton;

namespace Blackjack.DailyChallenges;

/// <summary>The display around the notebook. No answer is gold: that would look like the solution.</summary>
static class ChallengeScreenTemplates
{
    public static SceneObject Game(Style style)
    {
        // The dictionary starts empty and is filled by AnswerButton while the array of answers is
        // built, so the screen has to exist before the buttons.
        var screen = new DailyChallengesGameScreen
        {
            AndroidBackClosesScreen = false,
            TopBar = TopBarTemplate.Build(style, withDailyChallenge: false).Get<UITopBar>()!,
            Buttons = [],
            InstructionsGroup = Flat.New("Instructions").Filling().With(
                GameScreenTemplate.Shade(style, "AnswerShade", inWide: 200, inTall: 400),
                Controls.New("Question", style.Looks.Prompt, new() { Text = "Text/DailyChallenges_Question" })
                    .InWide(Flat.Bottom, 0, 114, 900, 70, 36).InTall(Flat.Bottom, 0, 298, 844, 100, 50)),
            WinGroup = Result(style, "RightAnswer", style.Looks.Banner, "Text/DailyChallenges_RightAnswer"),
            WinAllChallengesGroup = Result(style, "ChallengeWon", style.Looks.Banner, "Text/DailyChallenges_Won"),
            LostGroup = Result(style, "WrongAnswer", style.Looks.QuietBanner, "Text/DailyChallenges_WrongAnswer"),
        };

        // The insurance buttons take the same inner places as hit and stand, so the two pairs
        // would cover each other if they were shown together.
        SceneObject[] answers =
        [
            GameScreenTemplate.Outer(AnswerButton(style, screen, MainScreenButton.Double, Answer.Double), side: -1),
            GameScreenTemplate.Inner(AnswerButton(style, screen, Hit, Answer.Hit), side: -1),
            GameScreenTemplate.Inner(AnswerButton(style, screen, Stand, Answer.Stand), side: 1),
            GameScreenTemplate.Outer(AnswerButton(style, screen, Split, Answer.Split), side: 1),
            GameScreenTemplate.Inner(AnswerButton(style, screen, InsureYes, Answer.Insure), side: -1),
            GameScreenTemplate.Inner(AnswerButton(style, screen, InsureNo, Answer.DontInsure), side: 1),
        ];
        var bottom = Flat.New("BottomRows", new BannerRoom(BannerPosition.Bottom)).Filling()
            .With(screen.InstructionsGroup).With(answers).With(Results(screen));
        var top = Flat.New("TopRows", new BannerRoom(BannerPosition.Top)).Filling().With(screen.TopBar.Object);
        return Flat.New("DailyChallengesGameScreen", new TouchReceiver(), screen).Filling().With(bottom, top).OnTable();
    }

    /// <summary>
    /// It has no children. Choosing a day and leaving reach the screen as events of the notebook's
    /// calendar page.
    /// </summary>
    public static SceneObject Calendar() =>
        Flat.New("DailyChallengesCalendarScreen", new DailyChallengesCalendarScreen { Transparent = true }).Filling();

    /// <summary>
    /// The assignment yields the button, so one expression both registers it and returns it for the
    /// layout. The end of the text's key is the name of the enum member, as in
    /// Text/DailyChallengeNotebook_Answer_DontInsure, so renaming a member of Answer loses its text
    /// unless the key is renamed too.
    /// </summary>
    static SceneObject AnswerButton(Style style, DailyChallengesGameScreen screen, MainScreenButton button, Answer answer) =>
        screen.Buttons[button] =
            style.QuietButton($"{button}", $"Text/DailyChallengeNotebook_Answer_{answer}").OnCostlyClick(() => screen.OnClickSubmitAnswer(answer));

    /// <summary>A result takes the place of the answers, so that it never covers a card.</summary>
    static SceneObject Results(DailyChallengesGameScreen screen) => Flat.New("AnswersRoom").Stretched(Flat.Bottom, 0, 400).With(
        GameScreenTemplate.Results(new() { landscapeMinMaxAnchorsY = 0.23f, portraitMinMaxAnchorsY = 0.5125f })
            .With(screen.WinGroup, screen.WinAllChallengesGroup, screen.LostGroup));

    /// <summary>
    /// The three results differ only in name, look and text. A wrong answer gets the quiet look.
    /// </summary>
    static SceneObject Result(Style style, string name, ControlLook look, string text) =>
        GameScreenTemplate.Band(style, name, look, new() { Text = text });
}
