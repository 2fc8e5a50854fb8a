namespace Kestrune.Ads;

/// <summary>An ad that has been decided on, for a game that wants to announce it first.</summary>
public interface IDelayedAdWrapper
{
    /// <summary>Shows the ad without checking anything again, not even whether another ad is up.</summary>
    AdShowResult Show();
}
