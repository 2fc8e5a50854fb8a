using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>The rewards that players were granted and have not consumed yet.</summary>
public sealed class Rewards
{
    readonly Players players;
    readonly TimeProvider time;

    internal Rewards(Endpoints endpoints, Players players, TimeProvider time)
    {
        this.players = players;
        this.time = time;
        endpoints.PostAsPlayer("/api/v4/rewards/unconsumed", (_, _, player) => Unconsumed(player));
        endpoints.PostAsPlayer("/api/v4/rewards/consume", (_, body, player) => Consume(player, body));
    }

    public GrantedReward Grant(Player player, Reward reward, string source = "manual", string? transactionId = null)
    {
        var granted = Add(player, reward, source, transactionId, metadata: null);
        players.Save();
        return granted;
    }

    /// <summary>Leaves the saving to the caller, so that the rewards of one purchase are kept all or none.</summary>
    internal GrantedReward Add(Player player, Reward reward, string source, string? transactionId, Dictionary<string, object?>? metadata)
    {
        var granted = new GrantedReward
        {
            Id = NextId(),
            Reward = reward,
            Source = source,
            TransactionId = transactionId,
            Metadata = metadata,
        };
        player.Rewards.Add(granted);
        return granted;
    }

    static ServerAnswer Unconsumed(Player player) =>
        ServerAnswer.Json(new { items = player.Rewards.Where(reward => reward.Status == RewardStatus.Unconsumed) });

    // Ids come from the clock, so that a server which lost its file never reuses one that a game has already consumed.
    long NextId()
    {
        var highest = players.All.SelectMany(player => player.Rewards).Select(reward => reward.Id).DefaultIfEmpty().Max();
        return Math.Max(highest + 1, time.GetUtcNow().ToUnixTimeMilliseconds());
    }

    // A game that never saw the answer reports the same rewards again, and is told the same.
    ServerAnswer Consume(Player player, JObject body)
    {
        var ids = body["user_reward_ids"]?.ToObject<HashSet<long>>() ?? [];
        foreach (var reward in player.Rewards.Where(reward => ids.Contains(reward.Id))) reward.Status = RewardStatus.Consumed;
        players.Save();
        return ServerAnswer.Json(new { });
    }
}
