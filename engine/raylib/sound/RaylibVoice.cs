namespace Engine;

/// <summary>A playing sound, which the device updates in every frame until it has ended.</summary>
abstract class RaylibVoice : ISoundVoice
{
    bool paused;
    bool stopped;

    public abstract void Play();

    /// <summary>False when it has ended and can be freed.</summary>
    public bool Run() => !stopped && (paused || GoesOn());

    public void Free()
    {
        stopped = true;
        Unload();
    }

    public void Change(float volume, float pitch)
    {
        if (!stopped) SetSound(volume, pitch);
    }

    public void Pause()
    {
        if (stopped) return;
        paused = true;
        SetPaused(true);
    }

    public void Resume()
    {
        if (stopped) return;
        paused = false;
        SetPaused(false);
    }

    public void Stop()
    {
        if (stopped) return;
        stopped = true;
        Silence();
    }

    protected abstract bool GoesOn();

    protected abstract void SetSound(float volume, float pitch);

    protected abstract void SetPaused(bool paused);

    protected abstract void Silence();

    protected abstract void Unload();
}
