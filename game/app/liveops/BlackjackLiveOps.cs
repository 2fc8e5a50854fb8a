using KestRune.LiveOps;

namespace Blackjack;

/// <summary>The game's connection to the live-ops server, which stocks the shop.</summary>
public sealed class BlackjackLiveOps
{
    readonly LiveOpsClient liveOps = new();

    /// <summary>Ends when the server has been reached for the first time.</summary>
    public Task InitTask { get; private set; } = Task.CompletedTask;

    public Shop? Shop => liveOps.Shop;

    public bool DebugLogsEnabled
    {
        get => liveOps.DebugLogsEnabled;
        set => liveOps.DebugLogsEnabled = value;
    }

    public Task Init(string installId) => InitTask = liveOps.Init(installId);

    public async Task<ShopResult> LoadShopAsync()
    {
        await InitTask;
        return await liveOps.LoadShopAsync();
    }

    public TriggerRequest Trigger(string name, Dictionary<string, object?>? arguments) => liveOps.Trigger(name, arguments);

    public void SetUserId(string? userId) => liveOps.SetUserId(userId);

    public void SetAttribute<T>(string key, T value) => liveOps.SetAttribute(key, value);
}
