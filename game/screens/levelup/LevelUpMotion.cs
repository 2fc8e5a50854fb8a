/*
 * Describes the level-up animation as a state machine whose clips address parts by the names that
 * LevelUpRewardScreenTemplate gives them. "Open" leads from Away to Quests or to Opening, and both
 * begin with the same entrance. The reward then follows within Opening, or in Returning once the
 * controller's trigger has ended Quests. Both ways finish in Idle, which switches off the shield
 * over the buttons.
 */
using System.Numerics;
using Engine;

namespace Blackjack;

/// <summary>
/// The medal, the words, the chips and the buttons arrive one after the other. When the level brings the quests, the last two wait
/// until the quests' own medal has flown to its button.
/// </summary>
static class LevelUpMotion
{
    const float Length = 1.24f;

    /// <summary>The sound's second chord comes as the medal reaches the button.</summary>
    const float MedalLeaves = 1.36f;

    /// <summary>
    /// Replaces the value alone and keeps the rest of the face, such as its text.
    /// </summary>
    static readonly Animated<float> Value = Animated.Number<ControlSkin>(
        static skin => skin.Face.Value, static (skin, value) => skin.Face = skin.Face with { Value = value });

    public static StateMachine Machine => new StateMachine("LevelUp")
        .State("Away")
        .State("Opening", Opening(Length).WithReward(from: 0.62f))
        .State("Quests", Opening(MedalLeaves)
            .Fade("QuestNews", 0.62f, 0.9f)
            .Fade("QuestButton", 0.9f, 1.2f)
            .Call(MedalLeaves, nameof(LevelUpScreenAnimationController.SendMedal)))
        .State("Returning", new Clip("Returning", 0.8f)
            .Fade("QuestNews", 0, 0.15f, from: 1, to: 0)
            .Fade("QuestButton", 0.3f, 0.8f, from: 1, to: 0)
            .WithReward(from: 0.15f))
        .State("Idle", new Clip("There", 0).Show(Keys.From(false), ScreenMotions.Shield))
        .Go("Away", "Quests", on: "Open", when: LevelUpRewardScreen.AnimatorQuestBool)
        .Go("Away", "Opening", on: "Open")
        .Go("Opening", "Idle", exitTime: 1)
        .Go("Quests", "Returning", on: LevelUpScreenAnimationController.ContinueTrigger)
        .Go("Returning", "Idle", exitTime: 1);

    /// <summary>
    /// The gleam ends last, at 1.11, so the clip must be at least that long; both callers stay
    /// above it.
    /// </summary>
    static Clip Opening(float seconds) => new Clip("Come", seconds)
        .Fade("Veil", 0, 0.25f)
        .Fade("Medal", 0.1f, 0.28f)
        .Scale(Keys.From(new Vector3(1.25f)).HoldTo(0.1f).To(0.42f, Vector3.One), on: "Level")
        .Call(0.38f, nameof(LevelUpScreenAnimationController.PlayParticles))
        .Fade("Rays", 0.38f, 0.88f)
        .Call(0.42f, nameof(HapticFeedbackEngineEventAdaptor.PlayHapticLevelUp))
        .Change(Value, Keys.From(0f).HoldTo(0.46f).To(1.11f, 1, Ease.Linear), on: "Gleam")
        .Fade("Pool", 0.5f, 0.8f)
        .Fade("Words", 0.48f, 0.78f)
        .Change(ScreenMotions.Lift, Keys.From(-24f).HoldTo(0.48f).To(0.78f, 0), on: "Title");

    /// <summary>
    /// The count ends 0.6 after the start: at 1.22 of 1.24 seconds in Opening, and at 0.75 of 0.8
    /// in Returning. A later start needs a longer clip.
    /// </summary>
    static Clip WithReward(this Clip clip, float from) => clip
        .Fade("News", from, from + 0.2f)
        .Change(CountedReward.Counted, Keys.From(0f).HoldTo(from + 0.02f).To(from + 0.6f, 1), on: "Chips")
        .Fade("Buttons", from + 0.28f, from + 0.52f)
        .Change(ScreenMotions.Lift, Keys.From(-16f).HoldTo(from + 0.28f).To(from + 0.52f, 0), on: "Choices");

    /// <summary>
    /// Holding the first value until the start keeps a part hidden before its turn: "Words" stays
    /// at 0 until 0.48 and reaches 1 at 0.78.
    /// </summary>
    static Clip Fade(this Clip clip, string part, float start, float end, float from = 0, float to = 1) =>
        clip.Change(ScreenMotions.Alpha, Keys.From(from).HoldTo(start).To(end, to), on: part);
}
