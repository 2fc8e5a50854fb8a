namespace Engine;

/// <summary>
/// One clip that a source is playing. It ends by the game's clock, not by the device, so a game without speakers behaves the same.
/// </summary>
sealed class Playback
{
    /// <summary>Changes of a group's volume are faded, since a sudden one would click.</summary>
    const float GroupFadeSeconds = 0.3f;

    readonly SoundSource source;
    readonly bool loop;
    ISoundVoice? voice;
    bool started;
    double place;
    float groupStrength;
    (float Volume, float Pitch) heard;

    public Playback(SoundSource source, SoundClip clip, bool loop)
    {
        this.source = source;
        this.loop = loop;
        Clip = clip;
    }

    public SoundClip Clip { get; }

    public bool Paused { get; private set; }

    public bool Ended { get; private set; }

    public void Run(ISoundDevice device, float seconds)
    {
        if (Paused || Ended) return;
        if (!started)
        {
            Start(device);
            return;
        }

        place += seconds * source.Pitch;
        if (!loop && place >= Clip.Seconds)
        {
            // The device is a little behind the clock: it plays the rest and frees the voice by itself.
            Ended = true;
            return;
        }

        var change = GroupStrength - groupStrength;
        groupStrength += Math.Clamp(change, -seconds / GroupFadeSeconds, seconds / GroupFadeSeconds);
        if (heard != Wanted) voice?.Change(Wanted.Volume, Wanted.Pitch);
        heard = Wanted;
    }

    public void Pause()
    {
        if (Paused) return;
        Paused = true;
        voice?.Pause();
    }

    public void Resume()
    {
        Paused = false;
        voice?.Resume();
    }

    public void Stop()
    {
        if (!Ended) voice?.Stop();
        Ended = true;
    }

    /// <summary>Follows the pause of the whole game, which is separate from the source's own pause.</summary>
    public void GamePaused(bool paused)
    {
        if (Paused || Ended) return;
        if (paused) voice?.Pause();
        else voice?.Resume();
    }

    /// <summary>Restarts a loop on the new output. Short effects are just dropped.</summary>
    public void DeviceChanged()
    {
        voice = null;
        if (loop) started = false;
    }

    float GroupStrength => source.Group?.Strength ?? 1;

    (float Volume, float Pitch) Wanted => (source.Volume * groupStrength, source.Pitch);

    void Start(ISoundDevice device)
    {
        started = true;
        groupStrength = GroupStrength;
        heard = Wanted;
        voice = device.Start(Clip, loop, heard.Volume, heard.Pitch);
    }
}
