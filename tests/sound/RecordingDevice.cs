/*
 * Stands in for the sound hardware by keeping a record for each started voice, which tests read to
 * learn what is audible and how loud. Nothing is played, and a voice does not end by itself.
 */
namespace Engine.Tests;

/// <summary>A sound device that records what a player would hear.</summary>
sealed class RecordingDevice : ISoundDevice
{
    public event Action? Changed;

    public List<Voice> Voices { get; } = [];

    public ISoundVoice Start(SoundClip clip, bool loop, float volume, float pitch)
    {
        // Loop and pitch are not recorded, so a test cannot check them here.
        var voice = new Voice { Clip = clip.Name, Volume = volume };
        Voices.Add(voice);
        return voice;
    }

    public void PlugIn() => Changed?.Invoke();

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

    public sealed class Voice : ISoundVoice
    {
        public required string Clip { get; init; }

        public float Volume { get; set; }

        /// <summary>
        /// Stopping and pausing look the same from outside, and a new voice sounds at once.
        /// </summary>
        public bool Sounds { get; private set; } = true;

        public void Change(float volume, float pitch) => Volume = volume;

        public void Pause() => Sounds = false;

        public void Resume() => Sounds = true;

        public void Stop() => Sounds = false;
    }
}
