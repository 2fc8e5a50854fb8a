/*
 * Translates the outcome of a load and the moments of a show into events that listeners can
 * subscribe to. TellOfLoad and Tell have the shapes of the callbacks that AdShelf takes, with the
 * ad unit added in front.
 */
namespace Platform;

/// <summary>What the mediation reports about the ads of one format, each time with the ad unit first.</summary>
public sealed class MaxAdEvents
{
    public event Action<string, SimulatedAd>? OnAdLoadedEvent;

    public event Action<string, MaxErrorCode>? OnAdLoadFailedEvent;

    public event Action<string, MaxErrorCode>? OnAdDisplayFailedEvent;

    public event Action<string, SimulatedAd?>? OnAdRevenuePaidEvent;

    public event Action<string, SimulatedAd?>? OnAdClickedEvent;

    public event Action<string, SimulatedAd?>? OnAdReceivedRewardEvent;

    /// <summary>
    /// Also raised when an ad is closed early, so it does not prove that a reward was earned.
    /// </summary>
    public event Action<string, SimulatedAd?>? OnAdHiddenEvent;

    internal void TellOfLoad(string unit, SimulatedAd? ad)
    {
        // A missing ad is the only sign of failure here, so the code is NoFill.
        if (ad == null) OnAdLoadFailedEvent?.Invoke(unit, MaxErrorCode.NoFill);
        else OnAdLoadedEvent?.Invoke(unit, ad);
    }

    internal void Tell(string unit, AdMoment moment, SimulatedAd? ad)
    {
        switch (moment)
        {
            // The ad is dropped here; listeners get only the unit and the error.
            case AdMoment.Failed: OnAdDisplayFailedEvent?.Invoke(unit, MaxErrorCode.CannotShow); break;
            case AdMoment.Paid: OnAdRevenuePaidEvent?.Invoke(unit, ad); break;
            case AdMoment.Clicked: OnAdClickedEvent?.Invoke(unit, ad); break;
            case AdMoment.Rewarded: OnAdReceivedRewardEvent?.Invoke(unit, ad); break;
            case AdMoment.Hidden: OnAdHiddenEvent?.Invoke(unit, ad); break;
        }
    }
}
