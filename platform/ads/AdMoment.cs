namespace Platform;

/// <summary>The events of showing an ad. A show ends with Failed or with Hidden.</summary>
enum AdMoment
{
    Failed,
    Paid,
    Clicked,
    Rewarded,
    Hidden,
}
