/*
 * Plays the game against a server whose answers come late, get lost or carry an error. The tests
 * hand Trouble to Disturb for one path and then cause the request that meets it, by a restart or
 * by ForceReinit; the order matters, because a request sent earlier would go undisturbed. They
 * check that gifts, quests, the shop and paid goods arrive all the same, and that play is not
 * interrupted for them.
 */
using Backend;
using Blackjack;
using Engine;
using KestRune;
using Tests.Screens;
using Xunit;
using static Tests.House.HouseGuest;

namespace Tests.House;

/// <summary>A good server may be far away, and now and then an answer is lost on its way.</summary>
public sealed class DistantServerTests
{
    const int Gift = 700;

    /// <summary>
    /// Three ways for the list of gifts to be missing at the start: 14 seconds late, lost, or
    /// answered with an empty list as though the gift had been granted afterwards.
    /// </summary>
    public static TheoryData<string, Trouble> ListsOfGifts => new()
    {
        { "late", Trouble.Delay(TimeSpan.FromSeconds(14)) },
        { "lost", Trouble.LostAnswer },
        { "granted meanwhile", Trouble.Answer(ServerAnswer.Json(new { items = Array.Empty<object>() })) },
    };

    public static TheoryData<string, Trouble> WaysToTheShop => new()
    {
        { "/v1/catalog", Trouble.LostAnswer },
        { "/v4/init", Trouble.Delay(TimeSpan.FromSeconds(20)) },
    };

    [Theory]
    [MemberData(nameof(ListsOfGifts))]
    public void A_gift_that_missed_the_start_is_offered_as_soon_as_the_table_is_at_rest(string list, Trouble trouble)
    {
        // The cards are fixed so that the hand is won by standing, which adds the bet of 25 to the
        // sum below.
        using var game = new PlayedGame(arguments: ["--debug", "--cards", "10,9,K,8"]);
        var gift = game.Server.Rewards.Grant(game.Server.Players.All[0], new("coins", Gift));
        game.Server.Disturb("/rewards/unconsumed", trouble);
        game.KillAndRestart();
        game.Play("tap Chip_25", "tap Deal", "wait 1");
        // The empty list was a valid answer, so the game is made to ask again for this case.
        if (list == "granted meanwhile") SDK.GameServer.ForceReinit();
        game.Play("wait 12");
        // The hand is still being played, and no gift may lie over it.
        Assert.Equal("GameScreen", game.Screens());

        game.Play("tap Stand", "tap Collect", "wait 1");
        // The gift has to be both paid to the player and marked as consumed at the server.
        Assert.Equal((2500 + 25 + Gift, RewardStatus.Consumed), (Profile.Credit, gift.Status));
        game.ExpectBackAtTable();
    }

    [Fact]
    public void The_days_quests_come_although_their_file_is_lost_three_times()
    {
        // Runs before the game starts, so the saved level 20 and the three losses are in place
        // when the quests are first asked for.
        using var game = new PlayedGame(prepare: static game =>
        {
            GameHost.Current.Records.Save(PlayerProfile.ProfileKey, new PlayerData { Level = 20 });
            game.Server.Disturb("/missions.json", Trouble.LostAnswer, Trouble.LostAnswer, Trouble.LostAnswer);
        });
        game.Run(seconds: 20);
        Assert.Equal(5, BlackjackApplication.Instance.QuestManager.Quests.Count);
    }

    [Theory]
    [MemberData(nameof(WaysToTheShop))]
    public void One_lost_answer_or_a_slow_repeated_init_call_does_not_shut_the_shop(string path, Trouble trouble)
    {
        using var game = new PlayedGame();
        game.Server.Disturb(path, trouble);
        // Makes the game repeat its init call while it runs, so the trouble strikes a game that
        // had started well.
        SDK.GameServer.ForceReinit();
        game.Play("wait 1", "tap AddCoins", "wait 1");
        Assert.Equal(6, Assert.IsType<ShopScreen>(game.Navigation.Stack[^1]).ProductListView.Cells.Count);
    }

    /// <summary>
    /// After one failure the store must open within the wait of 7.5 seconds; after three the
    /// offline notice must come instead.
    /// </summary>
    [Theory]
    [InlineData(1, true)]
    [InlineData(3, false)]
    public void Buying_has_a_failed_init_call_made_again_and_asks_for_money_soon_or_never(int failures, bool sells)
    {
        using var game = new PlayedGame();
        game.Server.Disturb("/v4/init", [.. Enumerable.Repeat(Trouble.Status(503), failures)]);
        SDK.GameServer.ForceReinit();
        game.Play("wait 1", "tap AddCoins", "tap Buy2", "wait 7.5");
        // The pair demands that exactly one of the two is there: the store's button or the notice.
        Assert.Equal((sells, !sells), (game.CanTap("StoreBuy"), game.Screens().EndsWith("ShopOffline", StringComparison.Ordinal)));
        if (sells) return;

        game.Run(seconds: 100);
        // The store must not open long after the player was told that it is offline. The three
        // failures are used up by now, so the next attempt has to reach the store.
        Assert.False(game.CanTap("StoreBuy"));
        game.Play("tap Ok", "tap Buy2", "tap StoreBuy");
    }

    [Fact]
    public void A_cancelled_purchase_ends_soon_although_the_server_cannot_be_told()
    {
        using var game = new PlayedGame();
        game.Play("tap AddCoins", "tap Buy2", "wait 1");
        game.Server.Disturb("/v4/init", [.. Enumerable.Repeat(Trouble.Status(503), 3)]);
        SDK.GameServer.ForceReinit();
        // No assertion follows: that Buy2 and StoreBuy can be tapped again is the proof that the
        // cancelled purchase is over.
        game.Play("wait 1", "tap StoreCancel", "tap Yes", "wait 60", "tap Buy2", "tap StoreBuy");
    }

    [Fact]
    public void A_paid_pack_comes_although_the_next_start_loses_the_catalogue_and_takes_no_click_away()
    {
        using var game = new PlayedGame();
        var before = Profile.Credit;
        // The player pays, but the check of the purchase gets no answer, so the pack is still owed
        // when the game is killed.
        game.Server.Disturb("/verify", Trouble.Silence);
        game.Play("tap AddCoins", "tap Buy2", "tap StoreBuy", "wait 1");
        game.Server.Disturb("/v1/catalog", Trouble.LostAnswer);
        game.KillAndRestart();
        Assert.Equal(before, Profile.Credit);
        game.Play("tap Chip_25");
        game.Hold("Deal");
        // Holds the button down until the pack is credited, for 300 frames at the longest. The bet
        // does not end the loop, since it leaves the credit when the hand is dealt.
        for (var frames = 0; frames < 300 && Profile.Credit == before; frames++) game.Headless.Frame();
        game.Headless.Game.Input.ReleasePointer();
        game.Run(seconds: 0.1);
        // The 25 missing here show that the click held during the payout still dealt the hand.
        Assert.Equal(before + 10_000 - 25, Profile.Credit);
    }
}
