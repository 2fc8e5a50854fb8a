/*
 * Runs one banner's cycle of ads between Show and Hide. Show starts the KeepFresh loop, which
 * calls Load every 30 seconds; Load takes an ad from the shelf, puts it on the strip and reports
 * the result through the shared events. Each Show has its own cancellation source, and Hide
 * cancels it to end that loop.
 */
using Engine;

namespace Platform;

/// <summary>One banner of the mediation, which loads another ad from time to time while it is shown.</summary>
sealed class MaxBanner
{
    static readonly TimeSpan Refresh = TimeSpan.FromSeconds(30);

    readonly AdShelf shelf = new(MaxSdk.Network, AdMarket.Max, rewarded: false);
    readonly string unit;
    readonly float cpmFloor;
    readonly MaxAdEvents events;
    readonly BannerStrip strip;
    CancellationTokenSource? shown;
    SimulatedAd? ad;

    public MaxBanner(string unit, MaxBannerPosition position, float cpmFloor, MaxAdEvents events)
    {
        (this.unit, this.cpmFloor, this.events) = (unit, cpmFloor, events);
        strip = BannerStrip.Create(position == MaxBannerPosition.TopCenter, () => events.Tell(unit, AdMoment.Clicked, ad));
    }

    public void Show()
    {
        if (shown != null) return;
        shown = new CancellationTokenSource();
        // Without an ad the strip stays hidden until Load gets one.
        strip.Object.Active = ad != null;
        KeepFresh(shown.Token).Forget();
    }

    public void Hide()
    {
        shown?.Cancel();
        shown = null;
        strip.Object.Active = false;
    }

    public void Destroy()
    {
        Hide();
        strip.Object.Destroy();
    }

    async Task KeepFresh(CancellationToken hidden)
    {
        if (ad == null) await AdShelf.Delay();
        else await RunningGame.Current.Clock.Delay(Refresh, hidden);
        // The wait for a first ad takes no token, so a Hide during it is noticed here, before
        // anything loads.
        while (!hidden.IsCancellationRequested)
        {
            if (AdMarket.Max.Value != AdConduct.Silent) Load();
            await RunningGame.Current.Clock.Delay(Refresh, hidden);
        }
    }

    void Load()
    {
        var next = shelf.Offer(cpmFloor);
        if (next != null)
        {
            ad = next;
            strip.Object.Active = true;
            strip.ShowNextSubject();
        }

        // A null is reported too, while the previous ad stays on the strip.
        events.TellOfLoad(unit, next);
    }
}
