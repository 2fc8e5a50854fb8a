namespace Kestrune.AnalyticsEvents;

/// <summary>The category of the events that every game has.</summary>
public static class Constants
{
    public const string CoreEventCategory = "CoreEvent";
}
