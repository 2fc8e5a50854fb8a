using Engine;

namespace Platform;

/// <summary>The ads of one format that one source has loaded, at most one for each ad unit. Every answer comes in a later frame.</summary>
sealed class AdShelf(string network, Answer<AdConduct> conduct, bool rewarded)
{
    readonly Dictionary<string, (SimulatedAd Ad, TimeSpan Since)> loaded = [];
    int served;

    static GameClock Clock => RunningGame.Current.Clock;

    /// <summary>Waits for as long as an ad source takes to answer.</summary>
    public static Task Delay() => Clock.Delay(TimeSpan.FromSeconds(AdMarket.Delay.Value));

    /// <summary>An ad that pays at least the floor, if there is one.</summary>
    public SimulatedAd? Offer(float cpmFloor) => conduct.Value == AdConduct.NoFill || (float)AdMarket.Cpm.Value < cpmFloor
        ? null
        : new SimulatedAd(network, $"own_{++served}", AdMarket.Cpm.Value / 1000);

    public void Load(string unit, float cpmFloor, Action<SimulatedAd?> answer)
    {
        if (conduct.Value == AdConduct.Throws) throw new InvalidOperationException($"The system did not answer: {conduct}.");
        if (conduct.Value != AdConduct.Silent) LoadLater(unit, cpmFloor, answer);
    }

    public bool IsReady(string unit) =>
        loaded.TryGetValue(unit, out var kept) && (Clock.SinceStart - kept.Since).TotalSeconds < AdMarket.Lifetime.Value;

    /// <param name="unit">The ad unit whose ad is shown and used up.</param>
    /// <param name="forTesters">The ad also says where it came from.</param>
    /// <param name="tell">Called for each event of the show; with null when the unit had no ad.</param>
    public async void Show(string unit, bool forTesters, Action<AdMoment, SimulatedAd?> tell)
    {
        var ad = IsReady(unit) ? loaded[unit].Ad : null;
        loaded.Remove(unit);
        await Clock.NextFrame();
        if (ad == null || conduct.Value == AdConduct.FailsToShow || AdWindow.IsOpen)
        {
            tell(AdMoment.Failed, ad);
            return;
        }

        var origin = forTesters ? FormattableString.Invariant($"{network} · {unit} · CPM {ad.Revenue * 1000:0.00}") : "";
        AdWindow.Open(rewarded, origin, moment => tell(moment, ad));
        tell(AdMoment.Paid, ad);
    }

    async void LoadLater(string unit, float cpmFloor, Action<SimulatedAd?> answer)
    {
        await Delay();
        var ad = Offer(cpmFloor);
        if (ad != null) loaded[unit] = (ad, Clock.SinceStart);
        answer(ad);
    }
}
