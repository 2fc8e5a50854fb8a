using Kestrune.Sound;

namespace Blackjack;

/// <summary>Adds the sounds of the room to effects and music.</summary>
public sealed class BlackjackSoundManager : SoundManager
{
    public string ambienceVolume = "AmbienceVolume";

    public static new BlackjackSoundManager? Instance => SoundManager.Instance as BlackjackSoundManager;

    public bool AmbienceEnabled
    {
        set => audioMixer?.SetFloat(ambienceVolume, value ? On : Off);
    }
}
