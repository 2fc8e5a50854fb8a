using Engine;
using Kestrune.LiveOps.AssetBundleDownloading;
using KestRune.LiveOps.CreativeContainers;

namespace KestRune.LiveOps;

/// <summary>The popups that the server sends: offers, lasting creatives and the piggy bank. Showing them is up to the game.</summary>
public sealed partial class LiveOps
{
    public const string CachedManifestsFilePath = "/LiveOps/CachedAssetBundleManifests.json";
    public const string PicturesCacheDirectory = "/LiveOps/Pictures";
    public const string SequentialOffersCurrentPositionsDataFilePath = "/LiveOps/SequentialOffersCurrentPositionsData.json";

    readonly CreativeContainer creativeContainer = new();
    readonly CampaignCreativesDistributor offerDistributor = new();
    readonly PiggyBankCreativeModelsDistributor piggyBankDistributor = new();
    readonly Turns piggyBankLoads = new();
    LastingCreativeLoader lastingLoader = null!;
    FileDataCache<SequentialOffersCurrentPositionsData> sequencePositions = null!;
    PiggyBankRequestHandler piggyBankRequestHandler = null!;

    /// <summary>An offer has arrived and can be shown.</summary>
    public event EventHandler<Creative>? CreativeReceived;

    /// <summary>A button of a popup leads to this link. It comes from the server: the game decides which ones it follows.</summary>
    public event EventHandler<string>? AppLinkInvoked;

    /// <summary>Takes effect only when it is set before <see cref="Init(string)"/>.</summary>
    public ICreativeInstantiateTemplateFactory InstantiateTemplateFactory { get; set; } = new CreativeInstantiateTemplateFactory();

    /// <summary>The offers that have arrived and are not closed yet.</summary>
    public IReadOnlyList<Creative> Creatives => [.. creativeContainer.Creatives.OfType<Creative>()];

    public CreativeProcessor CreativeProcessor { get; private set; } = null!;

    public CreativeModelReceivedMediator CreativeModelReceivedMediator { get; private set; } = null!;

    public ILastingCreativeLoader LastingCreativeLoader { get; private set; } = null!;

    public PiggyBankCreativeContainer PiggyBankCreativeContainer { get; } = new();

    public IAppLinkInvoker AppLinkInvoker { get; } = new AppLinkInvoker();

    /// <summary>The icon and the popup, with null for one that could not be fetched; empty when there is no piggy bank.</summary>
    public Task<Creative?[]> LoadPiggyBankCreativesAsync() => piggyBankLoads.Take<Creative?[]>(async () =>
    {
        // One pair at a time: a call that fails at once would else fill the pair of one that is still downloading.
        var pair = PiggyBankCreativeContainer.GetPiggyCreativeContainer();
        piggyBankRequestHandler.Invoke();
        return [.. (await pair).Creatives];
    });

    CompositeResponseDistributor<LiveOpsCampaignsResponse> CreateCampaignsDistributor()
    {
        lastingLoader = new LastingCreativeLoader(logger);
        LastingCreativeLoader = new LastingCreativeLoaderQueue(lastingLoader, logger);
        sequencePositions = new(logger, DataFolder + SequentialOffersCurrentPositionsDataFilePath);

        var receipt = new CampaignCreativesReceivedTriggerDistributor(ServiceLocator);
        ServiceLocator.RegisterService(receipt);
        return new(
        [
            offerDistributor,
            lastingLoader.CampaignsResponseDistributor,
            receipt,
            new SequentialOfferCurrentPositionResponseDistributor(sequencePositions, logger),
        ]);
    }

    void CreateCreativeProcessors(ILiveOpsFileDownloader? fileDownloader)
    {
        creativeContainer.CreativeReceived += LiveOpsUserOnCreativeReceived;
        AppLinkInvoker.AppLinkInvoked += OnAppLinkInvokerOnAppLinkInvoked;

        var time = new LiveOpsTime();
        var lasting = lastingLoader.LastingCreativeContainer;
        _ = new LastingCreativeContainerExpiration(lasting, time, logger);

        var files = fileDownloader ?? CreateFileDownloader(new(creativeContainer, lasting, PiggyBankCreativeContainer));
        var pictureCache = new LiveOpsPictureCache(DataFolder + PicturesCacheDirectory, logger);
        var pictures = new PictureCreativeModelProcessor(logger, pictureCache, new LiveOpsPictureLoader(new PictureDownloader(logger)));
        var offers = new LiveOpsLayoutInteractivityFabric(triggersFacade, logger, AppLinkInvoker, sequencePositions);

        var processDelegate = LiveOpsProcessDelegate ?? new LiveOpsLocalizationProxyProcessDelegate(null);
        CreativeProcessor = Processor(offers, creativeContainer);
        var piggyBankProcessor = Processor(new PiggyBankLayoutInteractivityFabric(triggersFacade, logger), PiggyBankCreativeContainer);
        var lastingProcessor = Processor(new LastingCreativeLayoutInteractivityFabric(lasting, offers), lasting);
        CreativeModelReceivedMediator = new(offerDistributor, piggyBankDistributor, CreativeProcessor, piggyBankProcessor);
        _ = new CreativeModelReceivedProcessorMediator(lastingLoader.CreativeReceiver, lastingProcessor);

        CreativeProcessor Processor(ILayoutInteractivityFabric fabric, ICreativeContainer container) =>
            new(files, processDelegate, logger, fabric, container, time, pictures, InstantiateTemplateFactory);
    }

    LiveOpsQueuedDownloader CreateFileDownloader(CompositeLiveOpsFilesInUse filesInUse)
    {
        var manifests = new FileDataCache<CachedManifests>(logger, DataFolder + CachedManifestsFilePath);
        var fromTheWeb = new LiveOpsAssetBundleDownloader(new AssetBundleDownloader(logger));
        var bundles = new ManifestCachingAssetBundleDownloaderProxy(fromTheWeb, logger, manifests);
        return new LiveOpsQueuedDownloader(new LiveOpsCompositeDownloader(logger, filesInUse, bundles), logger);
    }

    void LiveOpsUserOnCreativeReceived(object? sender, Creative? creative)
    {
        if (creative == null) return;
        logger.Log($"[KRNLiveOps] creative received \"{creative.Model.InternalName}\"");
        CreativeReceived?.Invoke(this, creative);
    }

    void OnAppLinkInvokerOnAppLinkInvoked(object? sender, string appLink)
    {
        logger.Log($"[KRNLiveOps][AppLink] app_link invoked \"{appLink}\"");
        AppLinkInvoked?.Invoke(this, appLink);
    }
}
