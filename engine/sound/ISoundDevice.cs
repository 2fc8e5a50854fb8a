namespace Engine;

/// <summary>A sound output, real or silent.</summary>
public interface ISoundDevice : IDisposable
{
    /// <summary>Raised when the output has changed or has just appeared. Whatever was playing has stopped.</summary>
    event Action? Changed;

    /// <summary>Starts a clip; null when it cannot be played.</summary>
    ISoundVoice? Start(SoundClip clip, bool loop, float volume, float pitch);

    /// <summary>Called once a frame, also when nothing plays.</summary>
    void Run();

    /// <summary>
    /// Falls silent in a few hundredths of a second, since a sudden end would click. The next frames bring the sound back.
    /// </summary>
    void FadeOut();

    /// <summary>Checks for another output. Called when the player returns to the game, perhaps after plugging something in.</summary>
    void LookAgain();
}
