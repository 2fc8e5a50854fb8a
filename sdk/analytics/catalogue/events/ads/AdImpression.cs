using Kestrune.Analytics;

namespace Kestrune.Ads;

/// <summary>An ad of any kind was shown. Only its milestones are sent.</summary>
[KestruneAnalyticsEvent(
    EventNames.AdImpression,
    EventCategories.Ads,
    MilestoneFormat = "Ad_Impression{0}",
    SendMilestonesOnly = true,
    Milestones = [5, 10, 15, 20, 25, 30, 40, 50, 60, 70, 80, 90, 100, 110, 120, 130, 140, 150])]
public sealed record AdImpression;
