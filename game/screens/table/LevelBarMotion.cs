/*
 * Runs the light over the level bar as a state machine whose clips change nothing but the alpha of
 * one control. UIExperienceBar fires Open when filling starts and keeps IsCompletelyFilled true
 * until the level's reward screen closes.
 */
using Engine;

namespace Blackjack;

/// <summary>The progress to the next level lights up while it grows, and stays lit while a new level is celebrated.</summary>
public static class LevelBarMotion
{
    /// <summary>
    /// TopBarTemplate gives the overlay control this same name, since the clips look up their
    /// target by it.
    /// </summary>
    public const string Highlight = "LevelHighlight";
    public const string Open = "Open";
    public const string IsCompletelyFilled = "IsCompletelyFilled";

    static readonly Animated<float> Light = Animated.Number<ControlSkin>(static bar => bar.Alpha, static (bar, alpha) => bar.Alpha = alpha);

    public static readonly StateMachine Machine = new StateMachine("LevelBar")
        .State("Dark", new Clip("Dark", 0.1f).Change(Light, Keys.From(0f), on: Highlight))
        .State("Growing", new Clip("Growing", 1.6f).Change(Light, Keys.From(0f).To(0.3f, 0.8f).To(0.9f, 0.8f).To(1.6f, 0), on: Highlight))
        .State("Full", new Clip("Full", 0.1f).Change(Light, Keys.From(1f), on: Highlight))
        .GoFromAny("Growing", on: Open)
        .Go("Growing", "Full", when: IsCompletelyFilled, seconds: 0.15f)
        .Go("Dark", "Full", when: IsCompletelyFilled, seconds: 0.15f)
        .Go("Growing", "Dark", exitTime: 1)
        .Go("Full", "Dark", unless: IsCompletelyFilled, seconds: 0.5f);
}
