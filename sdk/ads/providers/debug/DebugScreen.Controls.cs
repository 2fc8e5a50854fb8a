/*
 * Lists the controls that the debug screen works with, to be handed over by the code that builds
 * it. Since they are required and can be set only at creation, the compiler rejects an object
 * initializer that leaves one out, and a control added here must also be supplied wherever the
 * screen is made.
 */
using Engine;

namespace Kestrune.Ads;

public sealed partial class DebugScreen
{
    public required SceneObject Body { get; init; }

    public required SceneObject BodyNotInitialized { get; init; }

    /// <summary>Covers the window while a delayed ad is waited for.</summary>
    public required SceneObject Blocker { get; init; }

    /// <summary>
    /// The texts share one interface, so the compiler will not notice if two of them are swapped
    /// during building.
    /// </summary>
    public required IShowsText Idfa { get; init; }

    public required IShowsText IdfaStatus { get; init; }

    public required IShowsText InfoText { get; init; }

    public required IShowsText ToggleBannerAdsText { get; init; }

    public required IShowsText PackageVersionText { get; init; }

    public required IShowsText CurrentBuildText { get; init; }

    public required IShowsText PrimaryMediationText { get; init; }

    public required IShowsText TimeCounterText { get; init; }

    public required IShowsText TimeCounterBeforeShowText { get; init; }

    public required IShowsText TimeCounterAfterShowText { get; init; }

    public required IShowsText TimeNowText { get; init; }

    public required Toggle MediationLogsToggle { get; init; }

    public required Toggle FakeAdsEnabledToggle { get; init; }

    public required Toggle FakeAdsAutoLoadToggle { get; init; }

    public required Toggle FreqRulesToggle { get; init; }

    public required Toggle MetaTestModeToggle { get; init; }

    public required Toggle ShowAdsWithDelayedWrapperToggle { get; init; }

    /// <summary>
    /// Both dropdowns have the same type, as do the button arrays and the load buttons below; only
    /// the property name keeps interstitials and rewarded videos apart.
    /// </summary>
    public required DebugScreenAdPlacementsDropdown InterstitialAdPlacements { get; init; }

    public required DebugScreenAdPlacementsDropdown RewardedVideoAdPlacements { get; init; }

    public required DebugScreenAdUnitButton[] InterstitialAdButtons { get; init; }

    public required DebugScreenAdUnitButton[] RewardedAdUnitButtons { get; init; }

    public required DebugScreenLoadAdButton LoadFakeAdInterstitialButton { get; init; }

    public required DebugScreenLoadAdButton LoadFakeAdRewardedVideoButton { get; init; }
}
