namespace Kestrune.Sound;

/// <summary>Hands out the effects that a player chooses from.</summary>
public interface ISoundEffectsProvider
{
    IReadOnlyList<SoundEffect> GetSoundEffects();
}
