namespace Kestrune.Sound;

/// <summary>Hands out a fixed list of effects.</summary>
public sealed class SoundEffectsProvider(IReadOnlyList<SoundEffect> soundEffects) : ISoundEffectsProvider
{
    public IReadOnlyList<SoundEffect> GetSoundEffects() => soundEffects;
}
