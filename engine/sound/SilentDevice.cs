namespace Engine;

/// <summary>For games without a player, such as those of tests.</summary>
public sealed class SilentDevice : ISoundDevice
{
    public event Action? Changed
    {
        add { }
        remove { }
    }

    public ISoundVoice? Start(SoundClip clip, bool loop, float volume, float pitch) => null;

    public void Run()
    {
    }

    public void LookAgain()
    {
    }

    public void Dispose()
    {
    }
}
