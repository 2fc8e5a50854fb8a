using Engine;

namespace Blackjack;

/// <summary>The arrow above a chip bobs now and then, to say that it can be placed. It rests in between, so that nothing is redrawn.</summary>
public static class ChipArrowMotion
{
    const float Highest = 18;
    const float Lowest = 11;

    public static readonly StateMachine Machine = new StateMachine("ChipArrow").State("Nod", new Clip("Nod", 6, loops: true)
        .Change(Height, Keys.From(Highest)
            .To(0.4f, Lowest, Ease.InOutQuad).To(0.8f, Highest, Ease.InOutQuad)
            .To(1.2f, Lowest, Ease.InOutQuad).To(1.6f, Highest, Ease.InOutQuad)));

    static Animated<float> Height => Animated.Number<ControlSkin>(
        skin => skin.Object.Place().AnchoredPosition.Y,
        (skin, height) => skin.Object.Place().AnchoredPosition = new(0, height));
}
