namespace Kestrune.Ads;

/// <summary>Passes on to the networks what the configuration says about the player, before every request for an ad.</summary>
public sealed class PublisherSignals(AdManager adManager)
{
    readonly LiftoffPublisherSignals liftoff = new();
    readonly InMobiPublisherSignals inMobi = new(adManager);

    public void SetSignals() => Guard.Run(() =>
    {
        var section = adManager.Config?.PublisherSignals;
        if (section?.Liftoff is { } forLiftoff) liftoff.SetSignals(forLiftoff);
        if (section?.InMobi is { } forInMobi) inMobi.SetSignals(forInMobi);
    });

    public void ClearSignals() => Guard.Run(() =>
    {
        liftoff.ClearAll();
        inMobi.ClearAll();
    });
}
