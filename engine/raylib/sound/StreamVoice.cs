/*
 * Plays a file through Raylib's music stream, which has to be refilled in every frame by way of
 * the base class's Run.
 */
using Raylib_cs;

namespace Engine;

/// <summary>A long sound or a loop, read from its file a little ahead of what is heard.</summary>
sealed class StreamVoice : RaylibVoice
{
    readonly Music music;

    StreamVoice(Music music) => this.music = music;

    public static StreamVoice? Open(SoundClip clip, bool loop)
    {
        var music = Raylib.LoadMusicStream(clip.File);
        // Raylib loads music as looping, so false must be set too, and before the struct is copied
        // into the voice.
        music.Looping = loop;
        return Raylib.IsMusicValid(music) ? new(music) : null;
    }

    public override void Play() => Raylib.PlayMusicStream(music);

    protected override bool GoesOn()
    {
        // This refills the buffer as well as advancing the stream; without regular calls the sound
        // would break off.
        Raylib.UpdateMusicStream(music);
        return Raylib.IsMusicStreamPlaying(music);
    }

    protected override void SetSound(float volume, float pitch)
    {
        Raylib.SetMusicVolume(music, volume);
        Raylib.SetMusicPitch(music, pitch);
    }

    protected override void SetPaused(bool paused)
    {
        if (paused) Raylib.PauseMusicStream(music);
        else Raylib.ResumeMusicStream(music);
    }

    protected override void Silence() => Raylib.StopMusicStream(music);

    protected override void Unload() => Raylib.UnloadMusicStream(music);
}
