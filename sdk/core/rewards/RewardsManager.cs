using Engine;
using KestRune.GameServer;

namespace KestRune.Rewards;

/// <summary>
/// Passes the server's rewards to the game, and confirms those that the game has taken. The server sends a reward again until it is
/// confirmed; meanwhile this class remembers that it was taken.
/// </summary>
public sealed class RewardsManager
{
    const string ConsumedIdsPrefsKey = "KRN_RewadsManager_ConsumedIds";
    const string RewardTransactionsPrefsKey = "KRN_RewadsManager_RewardTransactions";
    const int LongestCooldownInSeconds = 180;

    // An answer that was on its way when the game took a reward still lists it, even after the server has been told.
    readonly HashSet<long> consumedIds = [];

    List<long> unreportedIds = [];
    Dictionary<long, string> rewardTransactions = [];
    bool consumeLoopActive;

    /// <summary>The listener gives the reward to the player, and then calls <see cref="ConsumeRewards(UserReward)"/>.</summary>
    public event Action<UserReward>? RewardReceived;

    public void Init()
    {
        unreportedIds = StoredSettingsEx.GetObject<List<long>?>(ConsumedIdsPrefsKey, null) ?? [];
        rewardTransactions = StoredSettingsEx.GetObject<Dictionary<long, string>?>(RewardTransactionsPrefsKey, null) ?? [];
        consumedIds.UnionWith(unreportedIds);
        SDKCore.GameServer.RegisterInitCallHandler(_ => FetchRewards().Forget());
    }

    public void AddReward(UserReward userReward)
    {
        if (userReward.Status != 0 || consumedIds.Contains(userReward.Id)) return;
        if (!string.IsNullOrEmpty(userReward.TransactionId))
        {
            rewardTransactions[userReward.Id] = userReward.TransactionId;
            Save(RewardTransactionsPrefsKey, rewardTransactions);
        }
        else if (rewardTransactions.TryGetValue(userReward.Id, out var transaction))
        {
            userReward.TransactionId = transaction;
        }

        RewardReceived?.Invoke(userReward);
    }

    public void ConsumeRewards(UserReward reward) => ConsumeRewards([reward.Id]);

    public void ConsumeRewards(IReadOnlyCollection<long> ids)
    {
        consumedIds.UnionWith(ids);
        unreportedIds.AddRange(ids);
        SaveUnreportedIds();
        ConsumeLoop().Forget();
    }

    static void Save(string key, object value)
    {
        StoredSettingsEx.SetObject(key, value);
        RunningGame.Current.Settings.Save();
    }

    /// <summary>A reward that is stored as taken is never offered again, so the disk must have what it brought first.</summary>
    bool SaveUnreportedIds()
    {
        if (!RunningGame.Current.SaveNow()) return false;
        Save(ConsumedIdsPrefsKey, unreportedIds);
        return true;
    }

    static Task<Network.ResponseMessage<UnconsumedResponse, GameServerErrorResponse>> AskForRewards() =>
        SDKCore.GameServer.Call<UnconsumedRequest, UnconsumedResponse>("/rewards/unconsumed", new UnconsumedRequest());

    async Task FetchRewards()
    {
        var response = await AskForRewards();
        if (!response.IsSuccessful)
        {
            await SDKCore.RetryCooldown(10, LongestCooldownInSeconds);
            response = await AskForRewards();
        }

        if (!response.IsSuccessful || response.Data.Items.Count == 0) return;
        foreach (var reward in response.Data.Items) AddReward(reward);
        await ConsumeLoop();
    }

    async Task ConsumeLoop()
    {
        if (consumeLoopActive) return;
        consumeLoopActive = true;
        try
        {
            var retryCount = 0;
            while (unreportedIds.Count > 0)
            {
                if (await ReportConsumed([.. unreportedIds])) retryCount = 0;
                else await SDKCore.RetryCooldown(++retryCount * 10, LongestCooldownInSeconds);
            }
        }
        finally
        {
            consumeLoopActive = false;
        }
    }

    async Task<bool> ReportConsumed(List<long> idsToSend)
    {
        // Save first: once the server has the confirmation, only this machine's disk knows what the player got.
        if (!SaveUnreportedIds()) return false;

        var request = new ConsumeCallRequest { Ids = idsToSend };
        var response = await GameServerClient.LoggedCall<ConsumeCallRequest, GameServerEmptyResponse>("/rewards/consume", request);
        if (!response.IsSuccessful) return false;

        unreportedIds.RemoveAll(idsToSend.Contains);
        foreach (var id in idsToSend) rewardTransactions.Remove(id);
        SaveUnreportedIds();
        Save(RewardTransactionsPrefsKey, rewardTransactions);
        return true;
    }
}
