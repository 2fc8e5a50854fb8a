using KestRune;
using Kestrune.Logging;

namespace Blackjack;

/// <summary>Asks for an ad when the player comes back after an absence that was neither short nor very long.</summary>
public sealed class AppResumeAd : PaidInterstitial
{
    const float UsualMinSeconds = 120;
    const float UsualMaxSeconds = 10 * 24 * 60 * 60;
    const int SettlingMilliseconds = 100;

    // Since the start, as the clock or its zone may be changed meanwhile.
    TimeSpan pausedAt;

    protected override void OnCreated() => pausedAt = Game.Clock.SinceStart;

    protected override void OnPaused(bool paused)
    {
        if (paused) pausedAt = Game.Clock.SinceStart;
        else OnResumed((Game.Clock.SinceStart - pausedAt).TotalSeconds);
    }

    static async void OnResumed(double elapsed)
    {
        var window = SDK.Ads.Config?.PauseDurationToResumeWithAd;
        var (min, max) = (window?.Min ?? UsualMinSeconds, window?.Max ?? UsualMaxSeconds);
        var eligible = min < elapsed && elapsed < max;
        Log.Info($"[Blackjack][Ads] AppResume check {min} < {elapsed} < {max} -> {eligible}");
        if (!eligible) return;
        await Game.Clock.Delay(SettlingMilliseconds);
        if (MayCome) Show(BlackjackAdsPlacements.AppResumeInterstitial);
    }
}
