/*
 * Show fades strength in or out, and each late update multiplies it by a slow sine and writes the
 * product as the light's opacity.
 */
using Engine;

namespace Blackjack;

/// <summary>Lights up the ring that waits for a bet, breathing slowly.</summary>
public sealed class BetRingGlow(MeshRenderer light) : Component
{
    const float FadeTime = 0.35f;

    readonly MeshRenderer light = light;
    float strength;
    Tween? fade;

    public void Show(bool shown)
    {
        fade?.Stop();
        // Needed for hiding too, since the light must stay active until the fade has ended.
        light.Object.Active = true;
        fade = Tweens.Value(this, () => strength, shown ? 1 : 0, FadeTime, Ease.InOut, part => strength = part)
            .Then(() => light.Object.Active = shown);
    }

    protected override void OnLateUpdate()
    {
        if (!light.Object.Active) return;
        // Swings between 0.65 and 0.85, once in about 2.6 seconds.
        var breath = 0.75f + (0.1f * MathF.Sin((float)Game.Clock.GameSeconds * 2.4f));
        light.Material.Tint = new(1, 1, 1, strength * breath);
    }
}
