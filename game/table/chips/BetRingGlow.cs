/*
 * Compares the table's state with the last one shown on every update, and starts a fade only when
 * the two differ.
 */
using Engine;

namespace Blackjack;

/// <summary>Lights up the ring while the table waits for the first chip of a bet.</summary>
public sealed class BetRingGlow(MeshRenderer light) : Component
{
    const float FadeTime = 0.35f;
    const float Brightest = 0.85f;

    readonly MeshRenderer light = light;
    bool lit;
    Tween? fade;

    protected override void OnCreated() => light.Material.Tint = light.Material.Tint with { W = 0 };

    protected override void OnUpdate()
    {
        var table = BlackjackTableController.Instance;
        var asks = table.Exists() && table is { WaitingForBet: true, DealBet: 0 };
        if (asks != lit) Show(asks);
    }

    void Show(bool shown)
    {
        lit = shown;
        // Switched on before either fade, since a fade out has to be seen too; its end switches
        // the light off.
        light.Object.Active = true;
        fade?.Stop();
        fade = light.Fade(shown ? Brightest : 0, FadeTime, Ease.InOut).Then(() => light.Object.Active = shown);
    }
}
