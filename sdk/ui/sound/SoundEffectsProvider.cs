namespace Kestrune.Sound;

public sealed class SoundEffectsProvider(IReadOnlyList<SoundEffect> soundEffects) : ISoundEffectsProvider
{
    public IReadOnlyList<SoundEffect> GetSoundEffects() => soundEffects;
}
