namespace Engine;

/// <summary>One clip that a device is playing. It frees itself when it has ended.</summary>
public interface ISoundVoice
{
    void Change(float volume, float pitch);

    void Pause();

    void Resume();

    void Stop();
}
