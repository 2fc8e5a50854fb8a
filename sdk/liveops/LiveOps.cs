namespace KestRune.LiveOps;

/// <summary>
/// The game's client of the live-ops server: it tells the server about the player and brings back what is on offer. Everything but
/// <see cref="Shop"/> and the settings needs <see cref="Init(string)"/> first.
/// </summary>
[Documentation(DocumentationSection.Core)]
public sealed partial class LiveOps
{
    ILiveOpsLogger logger = null!;
    ITriggersFacade triggersFacade = null!;
    IShopLoader shopLoader = null!;

    public LiveOpsUser LiveOpsUser { get; private set; } = null!;

    public IRequestHandler InitializationRequestHandler { get; private set; } = null!;

    public IServiceLocator ServiceLocator { get; set; } = null!;

    /// <summary>What popups ask of the game. Takes effect only when it is set before <see cref="Init(string)"/>.</summary>
    public ILiveOpsProcessDelegate? LiveOpsProcessDelegate
    {
        get;
        set => field = value == null ? null : new LiveOpsLocalizationProxyProcessDelegate(value);
    }

    public bool DebugLogsEnabled
    {
        get;
        set
        {
            field = value;
            logger?.Enabled = value;
        }
    }

    /// <summary>The last catalogue received, if any.</summary>
    public Shop? Shop => LiveOpsUser?.Shop;

    /// <summary>Notes a fact about the player, which travels with the next requests until the server has it.</summary>
    public void SetAttribute<T>(string key, T value)
    {
        logger.Log($"[KRNLiveOps] Attribute \"{key}\" -> {KestRune.JSON.Serialize(value)}");
        LiveOpsUser.SetAttribute(key, value);
    }

    public void SetUserId(string? userId)
    {
        logger.Log($"[KRNLiveOps] UserId \"{userId}\"");
        LiveOpsUser.UserId = userId;
    }

    public TriggerRequest Trigger(string name, Dictionary<string, object?>? arguments) => triggersFacade.SendTrigger(name, arguments);

    public TriggerRequest Trigger(ILiveOpsTrigger trigger) => triggersFacade.SendTrigger(trigger);

    /// <summary>Asks the server for the catalogue; while the init call runs, the one of the last visit stands in.</summary>
    public async Task<ShopResult> LoadShopAsync()
    {
        await shopLoader.LoadShopAsync();
        return new ShopResult(LiveOpsUser.Shop, LiveOpsUser.LastShopRequestWasSuccessful);
    }
}
