/*
 * Moves the notebook through a visit with two state machines, which NotebookTemplate hands to two
 * animators on the book. Base slides the book in, opens it at the calendar, help, progress or
 * replay pages and slides it out again, while its Rewards layer moves it aside independently.
 * PageFlip does nothing but turn a leaf. Their clips either change numbers of NotebookStand, which
 * turns them into positions in its late update, or call methods of OpenPages and
 * FlippingPageListener by name.
 */
using Engine;

namespace Blackjack.DailyChallenges;

/// <summary>How the notebook comes, goes and gets from one pair of pages to another.</summary>
static class NotebookMotions
{
    // Triggers.
    public const string Show = "Show";
    public const string StartDailyChallenge = "StartDailyChallenge";
    public const string EndDailyChallenge = "EndDailyChallenge";
    public const string Replay = "Replay";
    /// <summary>
    /// Accepted on the replay page and in both ToHelp and HelpOfCalendar, so help can be closed
    /// while its leaf is still turning.
    /// </summary>
    public const string BackToCalendar = "BackToCalendar";
    public const string BackToShowReplay = "BackToShowReplay";
    public const string BackToProgressIntro = "BackToProgressIntro";
    public const string ShowOnBoarding = "ShowOnBoarding";
    public const string Close = "Close";
    /// <summary>
    /// Leads to the same Closing state as Close; the machine makes no difference between the two.
    /// </summary>
    public const string CloseInBackground = "CloseInBackground";
    public const string FlipNext = "PageFlip_Next";
    public const string FlipPrevious = "PageFlip_Previous";

    // Flags.
    public const string CanSkipIntro = "CanSkipIntro";
    public const string FirstTimeViewOnBoarding = "FirstTimeViewOnBoarding";
    public const string DailyChallengeWon = "DailyChallengeWon";
    /// <summary>
    /// Read by the Rewards layer alone: the book slides aside while this is unset and comes back
    /// once it is set.
    /// </summary>
    public const string OnScreen = "OnScreen";

    // States.
    public const string Off = "Off";
    public const string Open = "Notebook Open";
    public const string CalendarIdle = "Calendar Idle";
    public const string ShowCalendar = "Show Calendar";
    public const string ShowProgress = "Show Progress";
    public const string ShowProgressFromReplay = "Show Progress from Replay";
    public const string ProgressIntro = "Progress Intro";
    public const string ProgressIdle = "Progress Idle";
    public const string ProgressOutro = "Progress Outro";
    public const string ShowReplay = "Show Replay";
    public const string ToHelp = "Notebook Open to Onboarding";
    /// <summary>
    /// The three help states show the same pages and differ in the way back: this one leads to
    /// ProgressIntro, HelpOfCalendar to ShowCalendar and HelpOfReplay to ShowReplay.
    /// </summary>
    public const string HelpBeforeChallenge = "Show Onboarding and Idle 0";
    public const string HelpOfCalendar = "Show Onboarding and Idle 1";
    public const string HelpOfReplay = "Show Onboarding and Idle 2";
    public const string Closing = "Close With Animation";

    /// <summary>
    /// Both the length of a slide clip and the time of its last key, so the movement ends exactly
    /// with the clip.
    /// </summary>
    const float SlideTime = 0.5f;

    static readonly Animated<float> Away = Animated.Number<NotebookStand>(stand => stand.Away, (stand, part) => stand.Away = part);
    /// <summary>
    /// NotebookStand takes the larger of Away and Aside, not their sum, so the book is never pushed
    /// further than one full distance even when both are 1.
    /// </summary>
    static readonly Animated<float> Aside = Animated.Number<NotebookStand>(stand => stand.Aside, (stand, part) => stand.Aside = part);
    static readonly Animated<float> Wide = Animated.Number<NotebookStand>(stand => stand.Wide, (stand, part) => stand.Wide = part);

    /// <summary>
    /// Conditional ways out of a state stand before the unconditional one, which is the fallback:
    /// with neither CanSkipIntro nor FirstTimeViewOnBoarding set, Open leads to CalendarIdle.
    /// ProgressIntro asks for the progress pages again because it is also entered from
    /// HelpBeforeChallenge, where the help pages lie open; after ShowProgress the repeated request
    /// changes nothing.
    /// </summary>
    public static readonly StateMachine Base = new StateMachine("Notebook")
        .State(Off)
        .State(Show, Slide(Away, from: 1, to: 0))
        .State(Open, new("Lying", 0.2f))
        .State(CalendarIdle)
        .State(ShowCalendar, At(Spread.Calendar, OpenPages.TurnTime))
        .State(ShowProgress, At(Spread.Progress, 0.1f))
        .State(ShowProgressFromReplay, At(Spread.Progress, 0.1f))
        .State(ProgressIntro, At(Spread.Progress, 0.8f))
        .State(ProgressIdle)
        .State(ProgressOutro, At(Spread.Replay, CameraMotions.MoveTime, from: 0.6f))
        .State(ShowReplay, At(Spread.Replay))
        .State(ToHelp, At(Spread.Help, OpenPages.TurnTime))
        .State(HelpBeforeChallenge, At(Spread.Help))
        .State(HelpOfCalendar)
        .State(HelpOfReplay, At(Spread.Help))
        .State(Closing, Slide(Away, from: 0, to: 1))
        .GoFromAny(Closing, on: Close)
        .GoFromAny(Closing, on: CloseInBackground)
        .Go(Closing, Off, exitTime: 1)
        .Go(Off, Show, on: Show)
        .Go(Show, Open, exitTime: 1)
        .Go(Open, HelpBeforeChallenge, on: CanSkipIntro, when: FirstTimeViewOnBoarding, exitTime: 1)
        .Go(Open, ShowProgress, when: CanSkipIntro, exitTime: 1)
        .Go(Open, ToHelp, when: FirstTimeViewOnBoarding, exitTime: 1)
        .Go(Open, CalendarIdle, exitTime: 1)
        .Go(CalendarIdle, ShowProgress, on: StartDailyChallenge)
        .Go(CalendarIdle, ToHelp, on: ShowOnBoarding)
        .Go(ShowProgress, ProgressIntro, exitTime: 1)
        .Go(ShowProgressFromReplay, ProgressIntro, exitTime: 1)
        .Go(ProgressIntro, ProgressIdle, exitTime: 1)
        .Go(ProgressIdle, ProgressOutro, on: EndDailyChallenge)

        // After a win the animation branches off early, before the replay page appears.
        .Go(ProgressOutro, ShowCalendar, when: DailyChallengeWon, exitTime: 0.45f)
        .Go(ProgressOutro, ShowReplay, exitTime: 1)
        .Go(ShowCalendar, CalendarIdle, exitTime: 1)
        .Go(ShowReplay, ShowProgressFromReplay, on: Replay)
        .Go(ShowReplay, ShowCalendar, on: BackToCalendar)
        .Go(ShowReplay, HelpOfReplay, on: ShowOnBoarding)
        .Go(ToHelp, ShowCalendar, on: BackToCalendar)
        .Go(ToHelp, HelpOfCalendar, exitTime: 1)
        .Go(HelpOfCalendar, ShowCalendar, on: BackToCalendar)
        .Go(HelpOfReplay, ShowReplay, on: BackToShowReplay)
        .Go(HelpBeforeChallenge, ProgressIntro, on: BackToProgressIntro)
        .FollowingTheWindow(Wide)
        .Layer("Rewards")
        .State("There")
        .State("Aside", Slide(Aside, from: 0, to: 1))
        .State("Back", Slide(Aside, from: 1, to: 0))
        .Go("There", "Aside", unless: OnScreen)
        .Go("Aside", "Back", when: OnScreen, exitTime: 1)
        .Go("Back", "There", exitTime: 1);

    /// <summary>
    /// No transition leads back to Lying, so the machine rests in the last turn; GoFromAny lets the
    /// next turn start from there.
    /// </summary>
    public static readonly StateMachine PageFlip = new StateMachine("PageFlip")
        .State("Lying")
        .State("Next", Flip(NotebookPage.Next))
        .State("Previous", Flip(NotebookPage.Previous))
        .GoFromAny("Next", on: FlipNext)
        .GoFromAny("Previous", on: FlipPrevious);

    /// <summary>
    /// A rising value starts slowly and a falling one ends slowly, so the book gathers speed as it
    /// leaves (0 to 1) and settles gently as it arrives (1 to 0).
    /// </summary>
    static Clip Slide(Animated<float> what, float from, float to) =>
        new Clip("Slide", SlideTime).Change(what, Keys.From(from).To(SlideTime, to, to > from ? Ease.In : Ease.Out));

    /// <summary>
    /// The length matters where a state is left by exit time: ShowCalendar lasts
    /// OpenPages.TurnTime, so CalendarIdle follows when the leaf has come down. The tiny default
    /// suits states that wait for a trigger, such as ShowReplay.
    /// </summary>
    static Clip At(Spread spread, float seconds = 0.01f, float from = 0) =>
        new Clip($"At{spread}", seconds).Call(from, nameof(OpenPages.OpenAt), spread);

    /// <summary>
    /// TurnLeaf is needed because a new month keeps the same spread, which OpenPages would not see
    /// as a change. Both calls come at time 0, so the page is refilled as the leaf starts to turn.
    /// </summary>
    static Clip Flip(NotebookPage way) => new Clip($"Flip{way}", OpenPages.TurnTime)
        .Call(0, nameof(OpenPages.TurnLeaf), way)
        .Call(0, nameof(FlippingPageListener.OnFlipPage));
}
