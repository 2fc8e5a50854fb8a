/*
 * Keeps the switches for effects and music in the game's settings and turns them into mixer
 * volumes. OnCreated makes this the manager that Instance returns and loads both switches; OnStart
 * sets the volumes and does so again whenever the sound device changes. Setting a switch goes
 * through Keep, which saves it and updates the mixer.
 */
using Engine;

namespace Kestrune.Sound;

/// <summary>
/// Plays the sound effects and keeps the player's two switches, for effects and for music. Which effect gives way to which is
/// in SoundManager.Effects.cs.
/// </summary>
public partial class SoundManager : Component
{
    /// <summary>Decibels.</summary>
    protected const float On = 0;
    protected const float Off = -80;
    const string SoundSetting = "KRN_SoundManager_SoundEnabled";
    const string MusicSetting = "KRN_SoundManager_MusicEnabled";

    static readonly PerGame<SoundManager?> Latest = new(() => null);

    public SoundMixer? audioMixer;

    public string soundEffectsVolume = "SoundEffectsVolume";

    public string musicVolume = "MusicVolume";

    /// <summary>For effects whose own group the mixer lacks.</summary>
    public MixerGroup? fallbackAudioGroup;

    bool musicEnabled = true;
    bool soundEnabled = true;

    public static SoundManager Instance =>
        Latest.Value ?? throw new InvalidOperationException("No effect can be played: the first scene needs a SoundManager.");

    public bool SoundEnabled
    {
        get => soundEnabled;
        set
        {
            soundEnabled = value;
            Keep(SoundSetting, value);
        }
    }

    public bool MusicEnabled
    {
        get => musicEnabled;
        set
        {
            musicEnabled = value;
            Keep(MusicSetting, value);
        }
    }

    protected override void OnCreated()
    {
        Latest.Value = this;
        // A setting that was never saved counts as on. Loading goes through the property, so the
        // value is written back and saved as well.
        SoundEnabled = Game.Settings.GetInt(SoundSetting, 1) == 1;
        MusicEnabled = Game.Settings.GetInt(MusicSetting, 1) == 1;
    }

    protected sealed override void OnStart()
    {
        // OnStart is sealed, so a subclass can't lose the volumes or the subscription; it does its
        // own work in OnStarted.
        SetAudioMixerVolume();
        Game.Sounds.DeviceChanged += SetAudioMixerVolume;
        OnStarted();
    }

    /// <summary>
    /// Takes back the subscription made in OnStart; otherwise the event would keep calling a
    /// destroyed manager. An override has to call this one.
    /// </summary>
    protected override void OnDestroyed() => Game.Sounds.DeviceChanged -= SetAudioMixerVolume;

    /// <summary>Runs once, after the volumes were set.</summary>
    protected virtual void OnStarted()
    {
    }

    protected virtual void SetAudioMixerVolume()
    {
        audioMixer?.SetFloat(soundEffectsVolume, soundEnabled ? On : Off);
        audioMixer?.SetFloat(musicVolume, musicEnabled ? On : Off);
    }

    void Keep(string setting, bool enabled)
    {
        Game.Settings.SetInt(setting, enabled ? 1 : 0);
        Game.Settings.Save();
        SetAudioMixerVolume();
    }
}
