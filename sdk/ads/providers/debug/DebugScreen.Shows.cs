/*
 * Fills the buttons for cached ads and shows an ad when a tester asks for one. Both show methods
 * end in ShowAd, which gets two ways to the same ad: a direct one, and one that first asks the
 * manager for a delayed wrapper. ShowUnits gives each enabled button a status text and a show of
 * its own unit.
 */
using Engine;

namespace Kestrune.Ads;

public sealed partial class DebugScreen
{
    const int DelayedAdAnimationLengthMs = 2000;

    /// <param name="unit">Shown in the place of the one that the manager would choose.</param>
    public void ShowInterstitial(IAdUnit? unit)
    {
        var placement = new InterstitialPlacement(InterstitialAdPlacements.SelectedPlacement);
        ShowAd(() => adManager.ShowInterstitial(placement, unit), () => adManager.TryGetDelayedInterstitialWrapper(placement.Id, unit));
    }

    /// <inheritdoc cref="ShowInterstitial"/>
    public void ShowRewardedVideo(IAdUnit? unit)
    {
        var placement = new RewardedVideoPlacement(RewardedVideoAdPlacements.SelectedPlacement);
        ShowAd(() => adManager.ShowRewardedVideo(placement, unit), () => adManager.TryGetDelayedRewardedWrapper(placement.Id, unit));
    }

    static void ShowUnits(DebugScreenAdUnitButton[] buttons, IReadOnlyList<IAdUnit>? units, Action<IAdUnit?> show)
    {
        foreach (var (place, button) in buttons.Index())
        {
            var unit = units?.ElementAtOrDefault(place);
            // The first button stays enabled even with nothing loaded, so that its text can tell
            // why. A null list, or one shorter than the buttons, gives null units, which hide the
            // others.
            if (place == 0 || unit is { IsLoaded: true }) button.InitAsEnabled(StatusOf(unit), () => show(unit));
            else button.InitAsDisabled();
        }
    }

    static string StatusOf(IAdUnit? unit) => unit switch
    {
        null => "No ad cached",
        { IsLoaded: true, AdInfo: var ad } =>
            $"Mediation: {unit.Mediation}\nAdUnit: {Shortened(ad.AdUnitId ?? "")}\nNetwork: {ad.NetworkName}",
        { IsLoading: true } => "Ad is loading..",
        _ => "No cached ad",
    };

    static string Shortened(string id)
    {
        const string Start = "ca-app-pub-";
        // "ca-app-pub-1234567890/9876543210" becomes "ca-..1234..43210". The length check keeps
        // Substring from throwing on an id that ends too soon after the prefix.
        return id.StartsWith(Start, StringComparison.Ordinal) && id.Length >= Start.Length + 4
            ? $"ca-..{id.Substring(Start.Length, 4)}..{id[^5..]}"
            : id;
    }

    async void ShowAd(Func<AdShowResult> show, Func<IDelayedAdWrapper?> delay)
    {
        if (ShowAdsWithDelayedWrapperToggle.IsOn)
        {
            // Without a wrapper there is no show at all, not a fall back to the direct one.
            if (delay() is not { } wrapper) return;
            Blocker.Active = true;
            await Game.Clock.Delay(DelayedAdAnimationLengthMs);
            // The tester may have closed the screen during the delay; then the ad is dropped.
            if (!this.Exists()) return;
            Blocker.Active = false;
            show = wrapper.Show;
        }

        TimeCounterBeforeShowText.Text = Counter;
        await show().Task;
        TimeCounterAfterShowText.Text = Counter;
    }
}
