using System.Globalization;
using Platform;

namespace Kestrune.Ads;

/// <summary>Tells Liftoff what the server expects the player to be worth.</summary>
sealed class LiftoffPublisherSignals
{
    readonly SignalCollector collector = SignalCollector.Liftoff;

    public void SetSignals(Signals signals)
    {
        if (signals.Server?.TryGetValue("ltv_normalised_360", out var worth) == true)
        {
            collector.SetLast30DaysUserPltvUsd(Convert.ToDouble(worth, CultureInfo.InvariantCulture));
        }
    }

    public void ClearAll() => collector.ClearAll();
}
