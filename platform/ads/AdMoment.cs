namespace Platform;

/// <summary>What can happen to an ad that is to be shown. Either the first or the last of them ends it.</summary>
enum AdMoment
{
    Failed,
    Paid,
    Clicked,
    Rewarded,
    Hidden,
}
