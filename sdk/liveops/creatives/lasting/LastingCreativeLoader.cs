/*
 * Wires the cache, the distributor and the container together and turns their events into a task.
 * Answers enter through CampaignsResponseDistributor, which caches and holds them.
 * LoadLastingCreatives then has the held list distributed, and its task completes when the
 * container raises LastingCreativesLoaded. The mediator of CreativeReceiver must be set before the
 * first load, or no creative is reported.
 */
using Engine;
using KestRune.LiveOps.CreativeContainers;

namespace KestRune.LiveOps;

/// <summary>Keeps the server's last list, and has its creatives made when the game asks. Two loads must not overlap.</summary>
public sealed class LastingCreativeLoader : ILastingCreativeLoader
{
    /// <summary>
    /// Appended to the data folder by plain concatenation, hence the leading slash.
    /// </summary>
    public const string LastingCreativesResponseCacheFilePath = "/LiveOps/LastingCreatives.json";

    readonly ILiveOpsLogger logger;
    readonly LastingCreativeDistributor lastingCreativeDistributor;
    Completion<List<LastingCreative>>? lastingCreativesLoadedTask;

    public LastingCreativeLoader(ILiveOpsLogger logger)
    {
        this.logger = logger;
        LastingCreativeContainer.LastingCreativesLoaded += OnLoaded;

        var path = RunningGame.Current.Device.DataFolder + LastingCreativesResponseCacheFilePath;
        var file = new FileDataCache<LiveOpsCampaignsResponse>(logger, path);
        // Reads go through the proxy, writes straight to the file cache. When nothing is cached,
        // the proxy's empty list still gets enqueued; with null the distributor would return early
        // and leave the load nothing to complete it.
        var lastList = new LastingCreativeDataCacheProxy(file);
        lastingCreativeDistributor = new(new LiveOpsLastingCreativeModelCompiler(), LastingCreativeContainer, lastList);
        // Caching is listed before the distributor that announces the answer.
        CampaignsResponseDistributor =
            new CompositeResponseDistributor<LiveOpsCampaignsResponse>([new LastingCreativeCacheDistributor(file), lastingCreativeDistributor]);
    }

    public event EventHandler? LastingCreativeModelsAvailable
    {
        add => lastingCreativeDistributor.LastingCreativeModelsAvailable += value;
        remove => lastingCreativeDistributor.LastingCreativeModelsAvailable -= value;
    }

    public LastingCreativeContainer LastingCreativeContainer { get; } = new();

    public ICreativeReceiver CreativeReceiver => lastingCreativeDistributor;

    public IResponseDistributor<LiveOpsCampaignsResponse> CampaignsResponseDistributor { get; }

    public async Task<List<LastingCreative>> LoadLastingCreatives()
    {
        // Set before the distribution, since the list may be loaded before that call returns.
        // OnLoaded completes only the newest completion, so an overlapping load would leave the
        // earlier caller waiting.
        var loaded = lastingCreativesLoadedTask = new();
        lastingCreativeDistributor.DistributeCachedResponse();
        return await loaded.Task;
    }

    void OnLoaded(object? sender, List<LastingCreative> all)
    {
        logger.Log($"[KRNLiveOps][LastingCreative] New lastingCreatives collection loaded, Num LastingCreatives {all.Count}");
        foreach (var each in all)
        {
            logger.Log($"[KRNLiveOps][LastingCreative] LastingCreative loaded, Creative {NameOf(each.Creative)}, "
                + $"Icon {NameOf(each.Icon)}, ShopCreative {NameOf(each.ShopCreative)}");
        }

        // A list of its own: closing a creative changes the container's, and the game may do that while it goes through them.
        lastingCreativesLoadedTask?.Complete([.. all]);

        static string NameOf(Creative? creative) => $"\"{creative?.Model.InternalName ?? "NONE"}\"";
    }
}
