/*
 * Checks that rewards granted by the server are paid out once, through kills, lost answers, stale
 * lists and a full disk. Play stands for the game: its listener adds the quantity to a saved
 * number of chips and then consumes the reward. The tests compare that number with what was
 * granted, and some also look at the status the server keeps. Rewards are granted after a first
 * start, because the player must have registered by then.
 */
using Backend;
using KestRune;
using KestRune.Rewards;
using Tests.Sdk.Server;
using Xunit;
using Reward = Backend.Reward;

namespace Tests.Sdk.Rewards;

public sealed class RewardsTests
{
    /// <summary>
    /// Each row gives a name for the failure message, the endpoint to disturb and the fault; null
    /// leaves the server alone.
    /// </summary>
    public static TheoryData<string, string, Trouble?> Weather => new()
    {
        { "all is well", "", null },
        { "the server never hears what was consumed", "/rewards/consume", Trouble.NoConnection },
        { "the game never hears that the server knows", "/rewards/consume", Trouble.LostAnswer },
        { "the server accepts without a word", "/rewards/consume", Trouble.Status(204) },
        { "somebody else answers in the server's place", "/rewards/consume", Trouble.Answer(new(200, "<html>"u8.ToArray())) },
        { "the line is dead", "/rewards/consume", Trouble.Silence },
        { "the list comes late", "/rewards/unconsumed", Trouble.Delay(TimeSpan.FromSeconds(3)) },
    };

    [Theory]
    [MemberData(nameof(Weather))]
    public void A_reward_is_paid_out_once_whenever_the_game_is_killed(string weather, string endpoint, Trouble? trouble)
    {
        // Repeats the whole story with the kill one frame later each time, from 0 to 13 frames or
        // about 0.22 seconds, so that it falls between different steps of fetching, paying and
        // consuming.
        for (var frames = 0; frames < 14; frames++)
        {
            using var game = new OnlineGame();
            // This first start has no listener; it just registers the player, so the payout begins
            // after the restart.
            SDK.Init();
            game.Run(seconds: 1);
            game.Server.Rewards.Grant(game.Server.Players.All.Single(), new Reward("coins", 500));
            game.Server.Rewards.Grant(game.Server.Players.All.Single(), new Reward("coins", 70));
            // The fault is queued twice, so it can strike again after the first request that meets
            // it.
            if (trouble != null) game.Server.Disturb(endpoint, trouble, trouble);

            game.KillAndRestart();
            Play(game);
            game.Run(seconds: frames / 60.0);
            game.KillAndRestart();
            Play(game);
            var rewards = game.Server.Players.All.Single().Rewards;
            // Consuming may need several tries with pauses between them, so the test waits up to
            // 200 seconds, but no longer than needed.
            for (var waited = 0; waited < 200 && rewards.Exists(reward => reward.Status == RewardStatus.Unconsumed); waited++) game.Run(seconds: 1);
            // Has the list fetched once more: a reward that was paid and consumed must not come
            // back.
            SDKCore.GameServer.ForceReinit();
            game.Run(seconds: 2);

            Assert.All(rewards, reward => Assert.Equal(RewardStatus.Consumed, reward.Status));
            // The sum is 500 + 70. Assert.True is used for its message, which tells the frame and
            // the fault.
            Assert.True(570 == Chips(game), $"{Chips(game)} chips after a kill in frame {frames} while {weather}.");
        }
    }

    /// <summary>
    /// 150 percent of 1001 is 1501.5, of which 1501 is paid, and a number in quotes counts as a
    /// number. Null, a word, a boolean or a negative number leaves the 1001 as it was.
    /// </summary>
    [Theory]
    [InlineData("150", 1501)]
    [InlineData("\"150\"", 1501)]
    [InlineData("null", 1001)]
    [InlineData("\"half\"", 1001)]
    [InlineData("true", 1001)]
    [InlineData("-50", 1001)]
    public void A_percentage_that_cannot_be_read_is_no_sale(string percents, long paid)
    {
        var reward = JSON.Deserialize<UserReward>(
            $$"""{ "user_reward_id": 1, "reward": { "quantity": 1001 }, "metadata": { "percents": {{percents}}, "items_rounding_type": "up" } }""")!;
        reward.ApplySale();
        Assert.Equal(paid, reward.Reward!.Quantity);
    }

    /// <summary>
    /// The entry with an odd id and the null are dropped, while the first is paid in spite of its
    /// empty lists: 500 + 70 makes 570.
    /// </summary>
    [Fact]
    public void A_reward_that_makes_no_sense_holds_back_only_itself()
    {
        using var game = new OnlineGame();
        game.Server.Disturb("/rewards/unconsumed", Trouble.Answer(new(200, """
            {"items":[{"user_reward_id":1,"metadata":[],"reward":{"quantity":500,"attributes":[]}},
            {"user_reward_id":"odd"},null,{"user_reward_id":4,"reward":{"quantity":70}}]}
            """u8.ToArray())));
        Play(game);
        game.Run(seconds: 1);
        Assert.Equal(570, Chips(game));
    }

    [Fact]
    public void A_list_that_was_written_before_the_reward_was_consumed_grants_nothing()
    {
        using var game = new OnlineGame();
        Play(game);
        game.Run(seconds: 1);
        game.Server.Rewards.Grant(game.Server.Players.All.Single(), new Reward("coins", 500));
        // The first fetch is answered after ten seconds. The second, two seconds later, overtakes
        // it and has the reward paid and consumed; the late list still offers it, and must not
        // raise the 500 to 1000.
        game.Server.Disturb("/rewards/unconsumed", Trouble.Delay(TimeSpan.FromSeconds(10)));
        SDKCore.GameServer.ForceReinit();
        game.Run(seconds: 2);
        SDKCore.GameServer.ForceReinit();
        game.Run(seconds: 20);
        Assert.Equal(500, Chips(game));
    }

    [Fact]
    public void The_server_keeps_a_reward_that_a_full_disk_would_lose()
    {
        using var game = new OnlineGame();
        Play(game);
        game.Run(seconds: 1);
        game.Server.Rewards.Grant(game.Server.Players.All.Single(), new Reward("coins", 500));
        Directory.CreateDirectory(game.Running.Setup.SettingsFile + ".temp");      // stands in the way of every save
        SDKCore.GameServer.ForceReinit();
        game.Run(seconds: 5);
        // The chips are there in memory, but not on the disk. Had the reward been reported as
        // consumed now, the restart below would find neither chips nor reward.
        Assert.Equal(500, Chips(game));

        game.KillAndRestart();
        Play(game);
        game.Run(seconds: 5);
        Assert.Equal(500, Chips(game));
        Assert.Equal(RewardStatus.Consumed, game.Server.Players.All.Single().Rewards.Single().Status);
    }

    [Fact]
    public void A_purchase_is_remembered_until_its_reward_is_consumed()
    {
        using var game = new OnlineGame();
        SDK.Init();
        // Nobody listens yet, so the reward stays unconsumed and its transaction must be kept
        // across the kill.
        SDKCore.Rewards.AddReward(new UserReward { Id = 7, TransactionId = "bought" });

        game.KillAndRestart();
        SDK.Init();
        var received = new List<string?>();
        SDKCore.Rewards.RewardReceived += reward => received.Add(reward.TransactionId);
        // The same reward comes back without its transaction, and the listener must get the
        // remembered one. Reward 8, with status 1, must not reach the listener at all.
        SDKCore.Rewards.AddReward(new UserReward { Id = 7 });
        SDKCore.Rewards.AddReward(new UserReward { Id = 8, Status = 1 });
        Assert.Equal(["bought"], received);
    }

    static int Chips(OnlineGame game) => game.Running.Settings.GetInt("Chips");

    /// <summary>Starts the game with a listener that takes every reward.</summary>
    static void Play(OnlineGame game)
    {
        // The listener is attached before SDK.Init, so rewards fetched during the start find it.
        // It has to be attached again after each restart, which is why the tests call Play again.
        SDKCore.Rewards.RewardReceived += reward =>
        {
            game.Running.Settings.SetInt("Chips", Chips(game) + (int)reward.Reward!.Quantity);
            SDKCore.Rewards.ConsumeRewards(reward);
        };
        SDK.Init();
    }
}
