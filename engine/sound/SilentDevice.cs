/*
 * Gives null for each clip, so a playback holds no voice and ends by the game's clock alone.
 */
namespace Engine;

/// <summary>A device that plays nothing, for headless games.</summary>
public sealed class SilentDevice : ISoundDevice
{
    /// <summary>
    /// Handlers are dropped, since nothing here raises the event.
    /// </summary>
    public event Action? Changed
    {
        add { }
        remove { }
    }

    public ISoundVoice? Start(SoundClip clip, bool loop, float volume, float pitch) => null;

    public void Run()
    {
    }

    public void FadeOut()
    {
    }

    public void LookAgain()
    {
    }

    public void Dispose()
    {
    }
}
