using Engine;

namespace Kestrune.Sound;

/// <summary>One effect while it plays. Its fades end with it, so that none can reach a source that plays something else by then.</summary>
sealed class AudioEvent
{
    Tween? fade;

    public required string GroupId { get; init; }

    public required SoundEffect SoundEffect { get; init; }

    public required SoundSource AudioSource { get; init; }

    public float FadeInDuration { get; init; }

    public float FadeOutDuration { get; init; }

    public bool IsMuted { get; set; }

    public Tween FadeTo(float volume, float seconds)
    {
        EndFade();
        var source = AudioSource;
        return fade = Tweens.Value(source, () => source.Volume, volume, seconds, default, value => source.Volume = value);
    }

    public void EndFade() => fade?.Stop();
}
