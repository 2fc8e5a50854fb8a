using Engine;

namespace Blackjack;

/// <summary>The arrow above a chip nods, to say that it can be placed.</summary>
public static class ChipArrowMotion
{
    const float Way = 6;

    public static readonly StateMachine Machine = new StateMachine("ChipArrow").State("Nod", new Clip("Nod", 1.2f, loops: true)
        .Change(Height, Keys.From(0f).To(0.6f, -Way, Ease.InOutQuad).To(1.2f, 0, Ease.InOutQuad)));

    static Animated<float> Height => Animated.Number<ControlSkin>(
        skin => skin.Object.Place().AnchoredPosition.Y,
        (skin, height) => skin.Object.Place().AnchoredPosition = new(0, height));
}
