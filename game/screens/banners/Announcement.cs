using Engine;

namespace Blackjack;

/// <summary>
/// Words on a band across the cloth, for a moment. The band comes first and goes last, or the words would mix with the print below it.
/// </summary>
public sealed class Announcement(ControlSkin band, CanvasGroup words) : Component
{
    const float BandComes = 0.14f;
    const float WordsWait = 0.08f;
    const float WordsCome = 0.18f;
    const float WordsGo = 0.12f;
    const float BandGoes = 0.14f;

    readonly ControlSkin band = band;
    readonly CanvasGroup words = words;
    Tween? motion;

    public void Show(TimeSpan time)
    {
        motion?.Stop();
        band.Alpha = words.Alpha = 0;
        Object.Active = true;
        var end = time.TotalSeconds;
        motion = new Sequence(this)
            .Append(band.Fade(1, BandComes))
            .Join(words.Fade(1, WordsCome).After(WordsWait))
            .Join(words.Fade(0, WordsGo, Ease.InQuad).After(end - BandGoes - WordsGo))
            .Join(band.Fade(0, BandGoes, Ease.InQuad).After(end - BandGoes))
            .Call(() => Object.Active = false);
    }

    public void Hide()
    {
        motion?.Stop();
        motion = new Sequence(this)
            .Append(words.Fade(0, WordsGo, Ease.InQuad))
            .Append(band.Fade(0, BandGoes, Ease.InQuad))
            .Call(() => Object.Active = false);
    }
}
