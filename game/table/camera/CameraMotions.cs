/*
 * Defines the state machines that CameraModeSwitcher gives to the animator. Their clips don't move
 * the camera: they animate fractions on CameraStand or ChallengeCameraStand, which work out its
 * place from them in OnLateUpdate. View and window shape have separate layers, so both can change
 * at the same time.
 */
using Engine;

namespace Blackjack;

/// <summary>How the table's camera goes from one view to another.</summary>
public static class CameraMotions
{
    public const string GoToBetMode = "GoToBetMode";
    public const string GoToGameMode = "GoToGameMode";
    public const string GoToNotebookMode = "GoToNotebookMode";
    public const string GoToChallengeMode = "GoToChallengeMode";
    public const string CanSkipIntro = "CanSkipIntro";
    public const string Landscape = "Landscape";

    public const float MoveTime = 0.9f;
    const float IntroTime = 1.2f;

    /// <summary>
    /// Static fields are initialised from top to bottom, so these must stay above the machines,
    /// which would otherwise be built with nulls.
    /// </summary>
    static readonly Animated<float> Deal = Animated.Number<CameraStand>(stand => stand.Deal, (stand, part) => stand.Deal = part);
    static readonly Animated<float> Wide = Animated.Number<CameraStand>(stand => stand.Wide, (stand, part) => stand.Wide = part);

    static readonly Animated<float> Challenge =
        Animated.Number<ChallengeCameraStand>(stand => stand.Challenge, (stand, part) => stand.Challenge = part);

    static readonly Animated<float> ChallengeWide = Animated.Number<ChallengeCameraStand>(stand => stand.Wide, (stand, part) => stand.Wide = part);

    static readonly Animated<float> Arriving =
        Animated.Number<ChallengeCameraStand>(stand => stand.Arriving, (stand, part) => stand.Arriving = part);

    public static readonly StateMachine MainGame = new StateMachine("MainGameCamera")
        .State("Bet", Standing("Bet", Deal, 0))
        .State("Game", Standing("Game", Deal, 1))
        .Go("Bet", "Game", on: GoToGameMode, seconds: MoveTime)
        .Go("Game", "Bet", on: GoToBetMode, seconds: MoveTime)
        .FollowingTheWindow(Wide);

    /// <summary>
    /// The keys to and from the cards are linear because ChallengeCameraStand.Travelled softens
    /// them: after a quarter of MoveTime, Challenge is 0.25 and Travelled 0.0625 × 2.5, about 0.16.
    /// A return waits for the end of the way there, since Challenge has exitTime 1. Without
    /// CanSkipIntro the Arriving clip runs down to 0 by itself; with it, There sets 0 early.
    /// </summary>
    public static readonly StateMachine DailyChallenge = new StateMachine("DailyChallengeCamera")
        .State("Notebook", Standing("Notebook", Challenge, 0))
        .State("Challenge", new Clip("There", MoveTime).Change(Challenge, Keys.From(0f).To(MoveTime, 1, Ease.Linear)))
        .State("Back", new Clip("Back", MoveTime).Change(Challenge, Keys.From(1f).To(MoveTime, 0, Ease.Linear)))
        .Go("Notebook", "Challenge", on: GoToChallengeMode)
        .Go("Challenge", "Back", on: GoToNotebookMode, exitTime: 1)
        .Go("Back", "Notebook", exitTime: 1)
        .FollowingTheWindow(ChallengeWide)
        .Layer("Intro")
        .State("Arriving", new Clip("Arriving", IntroTime).Change(Arriving, Keys.From(1f).To(IntroTime, 0)))
        .State("There", Standing("There", Arriving, 0))
        .Go("Arriving", "There", when: CanSkipIntro);

    /// <summary>Adds a layer that makes a number 1 in a wide window and 0 in a tall one.</summary>
    public static StateMachine FollowingTheWindow(this StateMachine machine, Animated<float> wide) => machine
        .Layer("Window")
        .State("Tall", Standing("Tall", wide, 0))
        .State("Wide", Standing("Wide", wide, 1))
        .Go("Tall", "Wide", when: Landscape)
        .Go("Wide", "Tall", unless: Landscape);

    /// <summary>
    /// A single key holds the value for as long as the state lasts, however short the clip.
    /// </summary>
    static Clip Standing(string name, Animated<float> what, float value) => new Clip(name, 0.01f).Change(what, Keys.From(value));
}
