using Blackjack;
using Blackjack.Lobby;
using Engine;
using Xunit;
using static Tests.House.HouseGuest;

namespace Tests.House;

public sealed class LobbyTests
{
    [Fact]
    public void The_lobby_opens_at_the_players_table_and_lets_nobody_into_a_locked_one()
    {
        using var game = AtLevel(15);
        game.Play("tap Lobby", "wait 1", "tap Table_Terrace", "wait 1.5", "expect RoomName Terrace", "tap Lobby", "wait 1.5");
        var lobby = game.Navigation.Stack[^1].Object;
        Assert.Equal(2, lobby.GetBelow<PageView>()[0].CurrentPage);
        Assert.Equal("Table_Terrace", Assert.Single(lobby.GetBelow<LobbyTileCell>(), static tile => tile.hereContainer.Active).Name);
        Assert.True(game.CanTap("Table_Library"));
        Assert.False(game.CanTap("Table_MusicRoom"));
    }

    [Theory]
    [InlineData(true, 3, false)]
    [InlineData(true, 4, true)]
    [InlineData(false, 4, false)]
    public void The_daily_challenge_can_be_chosen_when_it_is_on_and_unlocked(bool on, int level, bool chosen)
    {
        using var game = AtLevel(level, new { daily_challenge_on = on });
        game.Play("tap Lobby", "wait 1");
        Assert.Equal((on, chosen), (game.Navigation.Stack[^1].Object.Find("DailyChallengeTile")!.Active, game.CanTap("DailyChallengeTile")));
    }

    [Fact]
    public void A_better_table_is_offered_for_the_last_deals_of_each_cycle_and_never_over_cards()
    {
        var everyOtherDeal = new { hands_between_table_surfacing = 1, table_surfacing_for_hands = 1 };
        using var game = AtLevel(5, everyOtherDeal, ["--debug", "--cards", "10,10,10,9,10,10,10,9,10,10,10,9"]);
        game.Play("tap Chip_25");
        foreach (var due in new[] { true, false, true })
        {
            game.Play("tap Deal", "wait 0.5");
            Assert.False(game.CanTap("PlayBanner"));
            game.Play("tap Stand");
            while (!BlackjackTableController.Instance.WaitingForBet) game.Run(seconds: 0.1);
            game.Run(seconds: 0.5);
            Assert.Equal(due, game.CanTap("PlayBanner"));
        }

        game.Play("tap PlayBanner", "wait 1.5");
        Assert.Equal(1, game.Navigation.Stack[^1].Object.GetBelow<PageView>()[0].CurrentPage);
    }

    [Fact]
    public void A_banner_that_was_pushed_aside_returns_for_the_rest_of_its_time()
    {
        using var game = AtLevel(5);
        TableBannerManager.Instance.nextTableBannerDuration = 2;
        TableBannerManager.Instance.ShowPlayTableBanner();
        TableBannerManager.Instance.ShowNextTableBanner();
        foreach (var expected in new[] { (false, true), (true, false), (true, false), (false, false) })
        {
            game.Run(seconds: 1.4);
            Assert.Equal(expected, (game.CanTap("PlayBanner"), game.CanTap("NextTableBanner")));
        }
    }

    [Fact]
    public void A_list_of_tables_that_has_become_empty_is_told_and_stops_nothing()
    {
        using var game = AtLevel(5);
        KestRune.SDKCore.RemoteConfig.SetLocalOverrides("""{ "table_configs": [] }""");
        TableBannerManager.Instance.ShowPlayTableBanner();
        game.Play("tap Lobby", "wait 1", "tap Close", "tap Chip_25");
        Assert.Contains("TableConfigs array is empty.", Assert.Single(game.Headless.Lines).Text, StringComparison.Ordinal);
    }
}
