/*
 * Defines the one state machine that the rows of quests share for their look. A row starts in Open
 * and goes through Paying and Paid to Ticking as QuestView sets the triggers, or straight to Done
 * when its reward was collected earlier. The constants tie three places together: QuestRowTemplate
 * names the parts of a row by them, the clips change those parts, and QuestView finds the lengths
 * of the clips.
 */
using System.Numerics;
using Engine;
using static Blackjack.ScreenMotions;

namespace Blackjack;

/// <summary>How the row of a quest lights up, gives its chips away, and comes to rest with a tick.</summary>
static class QuestRowMotion
{
    public const string ChipsTransitionClip = "QuestItem_ChipsTransition";
    public const string CompleteClip = "QuestItem_Complete";
    public const string TickClip = "QuestItem_Tick";

    public const string Light = "Light";
    public const string Reward = "Reward";
    public const string TickMark = "Tick";
    public const string Details = "Details";
    public const string FullBar = "FullBar";

    /// <summary>
    /// Paid ends at this alpha and Ticking starts from it, so the reward does not jump between the
    /// two.
    /// </summary>
    const float SpentReward = 0.35f;
    const float DoneDetails = 0.55f;

    public static StateMachine Machine { get; } = new StateMachine("QuestItem")
        .State("Open")
        .State("Paying", new Clip(ChipsTransitionClip, 0.2f).Change(Alpha, Keys.From(0f).To(0.2f, 1), Light))
        .State("Paid", new Clip(CompleteClip, 0.25f).Change(Alpha, Keys.From(1f).To(0.25f, SpentReward), Reward))
        .State("Ticking", Ticking(TickClip, 0.4f))
        .State("Done", Ticking("QuestItem_Completed", 0))
        .Go("Open", "Done", on: "Completed")
        .Go("Open", "Paying", on: "ChipsTransition")
        .Go("Paying", "Paid", on: "Complete")
        .Go("Paid", "Ticking", on: "Tick");

    /// <summary>
    /// With 0.4 seconds the reward is gone after about 0.13 and the tick is opaque after 0.2. Done
    /// passes 0, which puts the end values at the very start.
    /// </summary>
    static Clip Ticking(string name, float seconds) => new Clip(name, seconds)
        .Change(Alpha, Keys.From(1f).To(seconds, 0), Light)
        .Change(Alpha, Keys.From(SpentReward).To(seconds / 3, 0), Reward)
        .Change(Alpha, Keys.From(0f).To(seconds / 2, 1), TickMark)
        .Scale(Keys.From(new Vector3(1.4f)).To(seconds, Vector3.One), TickMark)
        .Change(Alpha, Keys.From(0f).To(seconds, 1), FullBar)
        .Change(Alpha, Keys.From(1f).To(seconds, DoneDetails), Details)
        .Show(Keys.From(true).To(seconds, false), "Bar");
}
