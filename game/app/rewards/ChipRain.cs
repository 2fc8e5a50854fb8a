using System.Numerics;
using Engine;
using Kestrune.Sound;

namespace Blackjack;

/// <summary>Drops the chips below it into their places one after the other, with a sound when they land and when they leave.</summary>
sealed class ChipRain(SoundEffectPlayer leaving) : Component
{
    const float Height = 0.09f;
    const float FallTime = 0.18f;
    const float BetweenChips = 0.022f;
    const float BetweenPiles = 0.04f;

    readonly SoundEffectPlayer leaving = leaving;

    /// <summary>Called by the animation.</summary>
    public void OnLeaving() => leaving.Play();

    protected override void OnStart()
    {
        foreach (var chip in Object.GetBelow<Chip>()) Drop(chip, chip.Transform.Parent!);
    }

    void Drop(Chip chip, Transform place)
    {
        chip.Object.Active = false;
        chip.MoveLocal(Vector3.Zero, FallTime, Ease.InQuad).From(new(0, Height, 0))
            .After((place.SiblingIndex * BetweenChips) + (place.Parent!.SiblingIndex * BetweenPiles))
            .Started(() => chip.Object.Active = true)
            .Then(() => SoundContainer.ChipLands(on: place.SiblingIndex));
    }
}
