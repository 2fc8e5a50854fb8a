using Engine;

namespace Kestrune.Sound;

/// <summary>One effect while it plays. Its fades end with it, so that none can reach a source that plays something else by then.</summary>
sealed class AudioEvent
{
    Tween? fade;

    // Fades out for good: nothing brings it back.
    bool stops;

    public required string GroupId { get; init; }

    public required SoundEffect SoundEffect { get; init; }

    public required SoundSource AudioSource { get; init; }

    public float FadeInDuration { get; init; }

    public float FadeOutDuration { get; init; }

    public void Start()
    {
        AudioSource.Volume = FadeInDuration > 0 ? 0 : 1;
        AudioSource.Play();
        if (FadeInDuration > 0) FadeTo(1, FadeInDuration);
    }

    public void Mute(bool muted, float seconds)
    {
        if (!stops) FadeTo(muted ? 0 : 1, seconds);
    }

    public void Stop()
    {
        if (stops) return;
        stops = true;
        if (FadeOutDuration > 0) FadeTo(0, FadeOutDuration).Then(AudioSource.Stop);
        else AudioSource.Stop();
    }

    public void EndFade() => fade?.Stop();

    Tween FadeTo(float volume, float seconds)
    {
        EndFade();
        var source = AudioSource;
        return fade = Tweens.Value(source, () => source.Volume, volume, seconds, default, value => source.Volume = value);
    }
}
