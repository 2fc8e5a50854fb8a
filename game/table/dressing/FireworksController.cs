/*
 * Waits a random moment after being enabled and then activates the fireworks object, while the
 * component's own transform is turned at once.
 */
using Engine;

namespace Blackjack;

/// <summary>Sets off its fireworks a moment after it is switched on, each time from another side.</summary>
public sealed class FireworksController(SceneObject fireworksObject) : Component
{
    readonly SceneObject fireworksObject = fireworksObject;

    public float MinDelayUntilParticles { get; set; } = 0.15f;

    public float MaxDelayUntilParticles { get; set; } = 0.75f;

    /// <summary>Degrees.</summary>
    public float RandomXRotation { get; set; } = 30;

    public float RandomYRotation { get; set; } = 360;

    protected override void OnEnabled()
    {
        StartRoutine(Light());
        // Each turn is multiplied onto the rotation left by the last one, so angles add up: 20
        // degrees and then 25 tilt further than RandomXRotation allows for one turn.
        Transform.LocalRotation *= Turn.Degrees(Game.Chance.Between(0, RandomXRotation), Game.Chance.Between(0, RandomYRotation), 0);
    }

    IEnumerator<Wait?> Light()
    {
        yield return Wait.Seconds(Game.Chance.Between(MinDelayUntilParticles, MaxDelayUntilParticles));
        fireworksObject.Active = true;
    }
}
