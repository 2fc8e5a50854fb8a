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

    float Strength
    {
        get => light.Material.Tint.W;
        set => light.Material.Tint = light.Material.Tint with { W = value };
    }

    protected override void OnCreated() => Strength = 0;

    protected override void OnUpdate()
    {
        var table = BlackjackTableController.Instance;
        var asks = table.Exists() && table is { WaitingForBet: true, DealBet: 0 };
        if (asks != lit) Show(asks);
    }

    void Show(bool shown)
    {
        lit = shown;
        light.Object.Active = true;
        fade?.Stop();
        fade = Tweens.Value(this, () => Strength, shown ? Brightest : 0, FadeTime, Ease.InOut, part => Strength = part)
            .Then(() => light.Object.Active = shown);
    }
}
