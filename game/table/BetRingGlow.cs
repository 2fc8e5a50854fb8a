using Engine;

namespace Blackjack;

/// <summary>Lights up the ring that waits for a bet.</summary>
public sealed class BetRingGlow(MeshRenderer light) : Component
{
    const float FadeTime = 0.35f;
    const float Brightest = 0.85f;

    readonly MeshRenderer light = light;
    Tween? fade;

    float Strength
    {
        get => light.Material.Tint.W;
        set => light.Material.Tint = light.Material.Tint with { W = value };
    }

    public void Show(bool shown)
    {
        fade?.Stop();
        if (!light.Object.Active) Strength = 0;
        light.Object.Active = true;
        fade = Tweens.Value(this, () => Strength, shown ? Brightest : 0, FadeTime, Ease.InOut, part => Strength = part)
            .Then(() => light.Object.Active = shown);
    }
}
