/*
 * Shifts and tilts the stamp at random when the component starts, each offset lying between minus
 * and plus its property.
 */
using Engine;

namespace Blackjack;

/// <summary>Gives a stamp a slightly different place and angle each time.</summary>
public sealed class StampPositionRandomiser(Transform stamp) : Component
{
    readonly Transform stamp = stamp;

    public float RandomXOffset { get; set; } = 10;

    public float RandomYOffset { get; set; } = 10;

    /// <summary>Degrees.</summary>
    public float RandomAngle { get; set; } = 10;

    protected override void OnStart()
    {
        stamp.LocalPosition = new(Either(RandomXOffset), Either(RandomYOffset), 0);
        // The place is replaced, but the tilt is added to the angle the stamp already has.
        stamp.LocalRotation *= Turn.Degrees(0, 0, Either(RandomAngle));
    }

    static float Either(float most) => Game.Chance.Between(-most, most);
}
