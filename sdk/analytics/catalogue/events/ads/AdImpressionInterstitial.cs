using Kestrune.Analytics;

namespace Kestrune.Ads;

/// <summary>An interstitial was shown.</summary>
[KestruneAnalyticsEvent(
    EventNames.AdImpressionInterstitial,
    EventCategories.Ads,
    MilestoneFormat = "Ad_Impression_Interstitial{0}",
    Milestones =
    [
        1, 5, 10, 15, 20, 25, 30, 35, 40, 45, 50, 60, 70, 75, 80, 90, 100, 125, 150, 175, 200, 225, 250, 300, 350, 400, 450, 500,
        600, 700, 800, 900, 1000, 1100, 1200, 1250, 1300, 1400, 1500,
    ])]
public sealed record AdImpressionInterstitial;
