namespace Engine;

/// <summary>Plays one clip at a time. Sounds that overlap need a source each.</summary>
public sealed class SoundSource : Component
{
    [StartsFresh]
    Playback? playback;

    /// <summary>What the next <see cref="Play"/> plays.</summary>
    public SoundClip? Clip { get; set; }

    /// <summary>Takes effect with the next <see cref="Play"/>.</summary>
    public bool Loop { get; set; }

    /// <summary>2 is an octave higher and takes half the time.</summary>
    public float Pitch { get; set; } = 1;

    public float Volume { get; set; } = 1;

    public MixerGroup? Group { get; set; }

    /// <summary>Plays as soon as its object is there, as music does.</summary>
    public bool StartsByItself { get; set; }

    /// <summary>Also true while nothing can be heard because of the volume; false when paused, stopped or ended.</summary>
    public bool Playing => playback is { Paused: false, Ended: false };

    /// <summary>Plays the clip from its start, or goes on with it when it was paused.</summary>
    public void Play()
    {
        if (playback is { Paused: true, Ended: false } && playback.Clip == Clip)
        {
            playback.Resume();
            return;
        }

        Stop();
        if (Clip == null || !Object.ActiveInTree || Object.Scene == null) return;
        playback = new Playback(this, Clip, Loop);
        Game.Sounds.Add(playback);
    }

    public void Pause() => playback?.Pause();

    public void Stop()
    {
        playback?.Stop();
        playback = null;
    }

    protected override void OnEnabled()
    {
        if (StartsByItself) Play();
    }

    protected override void OnDisabled() => Stop();
}
