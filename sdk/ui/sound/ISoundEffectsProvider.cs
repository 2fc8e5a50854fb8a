namespace Kestrune.Sound;

public interface ISoundEffectsProvider
{
    IReadOnlyList<SoundEffect> GetSoundEffects();
}
