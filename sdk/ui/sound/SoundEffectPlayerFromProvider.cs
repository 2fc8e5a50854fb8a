/*
 * Asks its provider for effects on first use and keeps that list until a provider is set again.
 */
namespace Kestrune.Sound;

/// <summary>Plays effects from a provider, which may exchange them.</summary>
public sealed class SoundEffectPlayerFromProvider : BaseSoundEffectPlayer
{
    ISoundEffectsProvider provider = new SoundEffectsProvider([]);
    IReadOnlyList<SoundEffect>? soundEffects;

    public ISoundEffectsProvider? SoundEffectsProvider
    {
        get => provider;
        set
        {
            if (value == null)
            {
                Game.Journal.Error("soundEffectsProvider can not be null.");
                return;
            }

            // Stop needs the old list and the old index to find what is playing, so both are
            // dropped only afterwards.
            Stop();
            ResetIndex();
            soundEffects = null;
            provider = value;
        }
    }

    protected override IReadOnlyList<SoundEffect> SoundEffects => soundEffects ??= provider.GetSoundEffects();
}
