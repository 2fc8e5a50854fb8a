using Engine;

namespace Blackjack;

/// <summary>The halo of a hinted button swells and fades again and again, until it is told to stop.</summary>
public static class HintMotion
{
    public const string Halo = "Halo";
    public const string Hint = "Hint";
    public const string StopHint = "StopHint";

    const float FadeTime = 0.25f;

    static readonly Animated<float> Light = Animated.Number<ControlSkin>(static halo => halo.Alpha, static (halo, alpha) => halo.Alpha = alpha);

    // One hint follows the other in the same frame: the old one has to be put out first.
    public static readonly StateMachine Machine = new StateMachine("Hint")
        .State("Dark", new Clip("Dark", FadeTime).Change(Light, Keys.From(0f), on: Halo))
        .State("Shining", new Clip("Shining", 1.8f, loops: true)
            .Change(Light, Keys.From(1f).To(0.9f, 0.45f, Ease.InOut).To(1.8f, 1, Ease.InOut), on: Halo))
        .GoFromAny("Dark", on: StopHint, seconds: FadeTime)
        .GoFromAny("Shining", on: Hint, seconds: FadeTime);
}
