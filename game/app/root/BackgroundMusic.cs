using Engine;
using Kestrune.Platform.Extra;

namespace Blackjack;

/// <summary>The background music. It pauses now and then, and gets quieter while an important sound plays.</summary>
public sealed class BackgroundMusic(SoundSource trio) : SceneSingleton<BackgroundMusic>
{
    const int PassesInARow = 3;
    const float FadeTime = 4;
    const float RestTime = 90;

    readonly SoundSource trio = trio;
    float playing = 1;
    float behind = 1;
    Sequence? steppingBack;

    /// <summary>Gets a little quieter while the player hears how a hand has ended.</summary>
    public void StepBackForResult() => StepBack(decibels: -5, seconds: 1.4f);

    /// <summary>Nearly gives way: a fanfare of so many seconds brings chords of its own.</summary>
    public void StepBackForFanfare(float seconds) => StepBack(decibels: -14, seconds);

    void StepBack(float decibels, float seconds)
    {
        steppingBack?.Stop();
        steppingBack = new Sequence(this)
            .Append(Tweens.Value(this, () => behind, MathF.Pow(10, decibels / 20), 0.3f, default, part => behind = part))
            .Wait(seconds - 0.3f)
            .Append(Tweens.Value(this, () => behind, 1, 1, default, part => behind = part));
    }

    protected override void OnStart()
    {
        if (trio.Clip != null) StartRoutine(Play((float)trio.Clip.Seconds));
    }

    protected override void OnLateUpdate() => trio.Volume = playing * behind;

    IEnumerator<Wait?> Play(float pass)
    {
        while (true)
        {
            Fade(1, seconds: 0.3f);
            trio.Play();
            yield return Wait.Seconds((PassesInARow * pass) - FadeTime);
            Fade(0, FadeTime);
            yield return Wait.Seconds(FadeTime);
            trio.Stop();
            yield return Wait.Seconds(RestTime);
        }
    }

    void Fade(float part, float seconds) => Tweens.Value(this, () => playing, part, seconds, default, now => playing = now);
}
