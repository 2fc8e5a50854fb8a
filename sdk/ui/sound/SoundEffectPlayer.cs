/*
 * Feeds the base player from an array given at construction, so the number of slots never changes.
 */
namespace Kestrune.Sound;

/// <summary>Plays effects of its own list.</summary>
public sealed class SoundEffectPlayer : BaseSoundEffectPlayer
{
    readonly SoundEffect[] soundEffects;

    public SoundEffectPlayer(params SoundEffect[] soundEffects) => this.soundEffects = soundEffects;

    protected override IReadOnlyList<SoundEffect> SoundEffects => soundEffects;
}
