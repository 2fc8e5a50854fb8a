using Raylib_cs;

namespace Engine;

/// <summary>A short sound, in memory as a whole. Each voice has an alias, or a second play would cut off the first.</summary>
sealed class EffectVoice : RaylibVoice
{
    readonly Sound sound;

    EffectVoice(Sound sound) => this.sound = sound;

    public static EffectVoice? Of(Sound effect) => Raylib.IsSoundValid(effect) ? new(Raylib.LoadSoundAlias(effect)) : null;

    public override void Play() => Raylib.PlaySound(sound);

    protected override bool GoesOn() => Raylib.IsSoundPlaying(sound);

    protected override void SetSound(float volume, float pitch)
    {
        Raylib.SetSoundVolume(sound, volume);
        Raylib.SetSoundPitch(sound, pitch);
    }

    protected override void SetPaused(bool paused)
    {
        if (paused) Raylib.PauseSound(sound);
        else Raylib.ResumeSound(sound);
    }

    protected override void Silence() => Raylib.StopSound(sound);

    protected override void Unload() => Raylib.UnloadSoundAlias(sound);
}
