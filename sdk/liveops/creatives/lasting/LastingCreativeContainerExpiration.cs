/*
 * Each list that the container prepares stops the watches of the former one and starts a watch for
 * every creative with an end. A watch removes itself from the list here when it is released, so
 * the list holds the running ones and, for a short while, those just stopped.
 */
using Engine;
using KestRune.LiveOps.CreativeContainers;

namespace KestRune.LiveOps;

/// <summary>Watches the end of every lasting creative in the latest list.</summary>
public sealed class LastingCreativeContainerExpiration
{
    readonly List<Expiration> lastingCreativeExpirations = [];
    readonly ITime time;
    readonly ILiveOpsLogger logger;

    public LastingCreativeContainerExpiration(ILastingCreativeContainer lastingCreativeContainer, ITime time, ILiveOpsLogger logger)
    {
        this.time = time;
        this.logger = logger;
        lastingCreativeContainer.LastingCreativesPrepared += OnPrepared;
    }

    public IReadOnlyList<Expiration> LastingCreativeExpirations => lastingCreativeExpirations;

    static Journal Journal => RunningGame.Current.Journal;

    void OnPrepared(object? sender, List<LastingCreative> all)
    {
        // Stop only sets a flag, and the watch is released when it next resumes, so nothing is
        // removed during this loop.
        foreach (var running in lastingCreativeExpirations) running.Stop();
        // Goes through a copy, because a creative already past its end expires inside Watch, and
        // its handlers may change the list.
        foreach (var lasting in all.ToArray()) Watch(lasting);
    }

    void Watch(LastingCreative lasting)
    {
        // Without an end, IExpirable.ValidTo would be DateTime.MinValue, and a watch would expire
        // the creative at once.
        if (lasting.ValidTo is not { } end)
        {
            Journal.Info($"[KRNLiveOps][LastingCreative][Expiration] Lasting creative received with default valid to. Id: {lasting.Id}");
            return;
        }

        var expiration = new Expiration(lasting, time);
        // The constructor has already released an item whose time is up, before Released could be
        // subscribed to. If added, it would never be removed.
        if (expiration.IsReleased) return;
        expiration.Released += (_, _) =>
        {
            lastingCreativeExpirations.Remove(expiration);
            Journal.Info($"[KRNLiveOps][LastingCreative] Lasting creative expiration removed. Id: {lasting.Id}");
        };
        lastingCreativeExpirations.Add(expiration);
        logger.Log($"[KRNLiveOps][LastingCreative][Expiration] New lasting creative expiration added. Id: {lasting.Id}, ValidTo: {end}");
    }
}
