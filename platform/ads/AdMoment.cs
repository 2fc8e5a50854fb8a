namespace Platform;

/// <summary>The events of showing an ad. The first and the last of them each end it.</summary>
enum AdMoment
{
    Failed,
    Paid,
    Clicked,
    Rewarded,
    Hidden,
}
