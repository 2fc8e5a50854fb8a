/*
 * Builds the client's objects and sends its first requests. Init creates the locator and the
 * logger, then the user, the request creators and the request handlers, and last the parts that
 * use those handlers: triggers, creatives, events and the shop. The steps share fields, so each
 * must come after the ones that fill what it reads. The token of the init request links them:
 * other requests are blocked on it, and its task is what Init returns.
 */
using System.Globalization;
using Engine;
using KestRune.GameServer;

namespace KestRune.LiveOps;

/// <summary>How the client is put together.</summary>
public sealed partial class LiveOps
{
    public const string EventXCacheFilePath = "/LiveOps/v2/eventsX.json";

    const string Version = "3.7.0-rc.4";

    readonly IPlatformProvider platformProvider = new LiveOpsPlatformProvider();
    ServerAccessMonitor serverAccessMonitor = null!;
    FileDataCache<EventsCurrentResponse> eventsCache = null!;
    TriggerRequestHandler sendTriggersRequestHandler = null!;
    LoadShopRequestHandler loadShopRequestHandler = null!;

    static string DataFolder => RunningGame.Current.Device.DataFolder;

    /// <summary>
    /// Readable only once CreateRequestHandlers has set InitializationRequestHandler; before that
    /// the property is null and this throws.
    /// </summary>
    RequestToken InitToken => InitializationRequestHandler.RequestToken;

    /// <summary>Builds the client and calls the server. The task ends when that call has succeeded, however long it takes.</summary>
    /// <exception cref="InvalidOperationException">The packaged settings name no server.</exception>
    public Task Init(string installId) => Init(installId, null, null, null);

    /// <inheritdoc cref="Init(string)"/>
    public Task Init(string installId, IHttpClient? httpClient, ILiveOpsFileDownloader? fileDownloader) =>
        Init(installId, httpClient, fileDownloader, null);

    /// <inheritdoc cref="Init(string)"/>
    public Task Init(string installId, IHttpClient? httpClient, ILiveOpsFileDownloader? fileDownloader, ITriggersFacade? triggersFacade)
    {
        ServiceLocator = new ServiceLocator();
        logger = new EngineLiveOpsLogger(DebugLogsEnabled);
        ServiceLocator.RegisterService(logger);

        var gameServer = GameServerConfig.LoadDefault() ?? throw Missing("GameServerConfig");
        serverAccessMonitor = new ServerAccessMonitor();
        // A client passed in is used as it is, and LiveOpsConfig is then not read at all.
        // GameServerConfig is needed in both cases, for the app id.
        httpClient ??= new EngineHttpClient(BaseUrlBeside(gameServer), logger);
        LiveOpsUser = new LiveOpsUser(logger) { InstallId = installId };
        RegisterRequestCreators(gameServer.AppId);
        // The wrapper goes around a passed-in client too, so the monitor that the events loaders
        // consult is tied to the same client that the handlers use.
        CreateRequestHandlers(new ServerAccessMonitorHttpClientProxy(httpClient, serverAccessMonitor));
        // The blocks must be in place before the first Invoke below, or saved triggers could leave
        // ahead of the init call.
        ConfigureRequestHandlers();

        InitializationRequestHandler.Invoke();
        // The constructor of LiveOpsUser has refilled this queue from the file of an earlier run,
        // so those triggers are sent without waiting for a new one.
        if (LiveOpsUser.TriggerQueue.Count > 0) sendTriggersRequestHandler.Invoke();

        // Must be set before CreateCreativeProcessors, which hands this field to the objects
        // behind the popups' buttons.
        this.triggersFacade = triggersFacade ?? new TriggersFacade(sendTriggersRequestHandler, LiveOpsUser, logger);
        ServiceLocator.RegisterService(this.triggersFacade);
        CreateCreativeProcessors(fileDownloader);
        CreateEventsLoaders();
        var fromServer = new LiveOpsShopLoader(loadShopRequestHandler);
        shopLoader = new CacheProxyShopLoader(fromServer, InitToken, LiveOpsUser, new ShopCache(logger), logger);
        return InitToken.Task;
    }

    // The two servers trust each other's signatures only within one environment.
    static Uri BaseUrlBeside(GameServerConfig gameServer)
    {
        var config = RunningGame.Current.Resources.Asset<LiveOpsConfig>(LiveOpsConfig.AssetName) ?? throw Missing(LiveOpsConfig.AssetName);
        // A null address and an empty one both fail the length pattern, so either ends in the
        // exception that names the environment.
        return config.UrlForEnvironment((LiveOpsEnvironment)gameServer.Environment) is { Length: > 0 } url
            ? new Uri(global::Platform.OwnServer.InPlaceOf(url))
            : throw new InvalidOperationException($"No live-ops server for {gameServer.Environment}: name one in {LiveOpsConfig.AssetName}.");
    }

    static InvalidOperationException Missing(string asset) => new($"Live-ops cannot start: add {asset} to the packaged files.");

    void RegisterRequestCreators(string? appId)
    {
        // The "c" format gives hours, minutes and seconds, with a sign only when negative:
        // 05:30:00 for an offset of five and a half hours, -03:00:00 for minus three.
        var utcOffset = RunningGame.Current.Clock.Now.Offset.ToString("c", CultureInfo.InvariantCulture);
        new RequestBuildersInitialisation(LiveOpsUser, appId, Version, new DeviceUniqueIdentifier(), utcOffset, platformProvider)
            .Initialise(ServiceLocator);
        RequestCreatorsInitialisation.Initialise(ServiceLocator);
    }

    void CreateRequestHandlers(IHttpClient client)
    {
        // One cache for three users: the init answer, the events request and the head of the
        // events loaders all receive this object.
        eventsCache = new FileDataCache<EventsCurrentResponse>(logger, DataFolder + EventXCacheFilePath);
        var initDistributor = new CompositeResponseDistributor<InitResponseWithRequest>(
        [
            new InitResponseHostUrlOverrider(client, logger),
            new InitResponseDistributor(LiveOpsUser),
            new InitResponseEventsDistributor(eventsCache),
        ]);
        // This call also fills lastingLoader and sequencePositions, which CreateCreativeProcessors
        // reads later in Init.
        var campaignsDistributor = CreateCampaignsDistributor();

        var init = new InitRequestHandler(true, RequestOrder.Interruption, logger, client, initDistributor, ServiceLocator);
        InitializationRequestHandler = new PlatformBlockerRequestHandler(init, platformProvider, logger);
        sendTriggersRequestHandler = new(true, RequestOrder.Interruption, LiveOpsUser, logger, client, campaignsDistributor, ServiceLocator);
        loadShopRequestHandler = new(true, RequestOrder.Waiting, LiveOpsUser, logger, client, ServiceLocator);
        piggyBankRequestHandler = new(true, RequestOrder.Waiting, logger, client, piggyBankDistributor, PiggyBankCreativeContainer, ServiceLocator);
        eventsCurrentRequestHandler = new(true, RequestOrder.Waiting, logger, client, eventsCache, ServiceLocator);
        openChestRequestHandler = new(true, RequestOrder.Waiting, logger, client, openChestDistributor, ServiceLocator);
    }

    void ConfigureRequestHandlers()
    {
        sendTriggersRequestHandler.AddBlockingRequestToken(InitToken);
        piggyBankRequestHandler.AddBlockingRequestToken(InitToken);
        loadShopRequestHandler.AddBlockingRequestToken(InitToken);
        eventsCurrentRequestHandler.AddBlockingRequestToken(InitToken);

        // What the player has just done may change what is on offer.
        loadShopRequestHandler.AddBlockingRequestToken(sendTriggersRequestHandler.RequestToken);
    }
}
