namespace Engine;

/// <summary>What can make sound, or pretends to.</summary>
public interface ISoundDevice : IDisposable
{
    /// <summary>There are other speakers, or speakers at last; what played before has fallen silent.</summary>
    event Action? Changed;

    /// <summary>Starts a clip; gives none when it cannot be heard.</summary>
    ISoundVoice? Start(SoundClip clip, bool loop, float volume, float pitch);

    /// <summary>Called once a frame, also when nothing plays.</summary>
    void Run();

    /// <summary>The player came back to the game, perhaps after plugging something in.</summary>
    void LookAgain();
}
