/*
 * Checks the lobby's row of tables and the banners that invite the player to another table. The
 * lobby tests open it from the table, take the PageView from the topmost screen and compare its
 * page with the tiles. The banner tests play rounds with fixed cards or call TableBannerManager
 * directly, then let measured time pass and look at which banner can be tapped. Since banners
 * depend on elapsed time, the waits between steps are part of what is tested.
 */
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
        game.Play("tap Lobby", "wait 1", "tap Table_Terrace", "wait 1.5", "expect RoomName Terrace", "tap Lobby", "wait 0.5");
        var lobby = game.Navigation.Stack[^1].Object;
        // Pages count from 0, so this is the third table in the row.
        Assert.Equal(2, lobby.GetBelow<PageView>()[0].CurrentPage);
        Assert.Equal("Table_Terrace", Assert.Single(lobby.GetBelow<LobbyTileCell>(), static tile => tile.hereContainer.Active).Name);
        Assert.True(game.CanTap("Table_Library"));
        Assert.False(game.CanTap("Table_MusicRoom"));
    }

    [Fact]
    public void Nobody_is_seated_at_a_locked_table_in_whatever_order_they_are_listed()
    {
        // The locked table is listed first on purpose: taking the first entry of the list would
        // seat a level 1 player at Late. The test covers a start, a reset and a stored table that
        // is still locked.
        var tables = new[] { new { type = "regular", table_id = "Late", unlock_level = 5 }, new { type = "regular", table_id = "First", unlock_level = 1 } };
        using var game = AtLevel(1, new { table_configs = tables });
        Assert.Equal("First", Profile.LastPlayedTableId);
        BlackjackApplication.Instance.ResetGame(resetBalance: false);
        game.Run(seconds: 5);
        Assert.Equal("First", Profile.LastPlayedTableId);
        Profile.LastPlayedTableId = "Late";
        BlackjackApplication.Instance.GoToLastPlayedTable().Forget();
        game.Run(seconds: 5);
        Assert.Equal("First", Profile.LastPlayedTableId);
    }

    /// <summary>
    /// The shapes run from very wide to upright, because the view's width decides how many tiles
    /// fit and where the row is cut.
    /// </summary>
    [Theory]
    [InlineData("1600x1000")]
    [InlineData("1280x720")]
    [InlineData("1280x960")]
    [InlineData("1680x720")]
    [InlineData("540x960")]
    [InlineData("900x1000")]
    public void A_drag_takes_the_row_along_and_leaves_no_empty_place_at_its_ends(string window)
    {
        using var game = AtLevel(300);
        game.Play($"resize {window}", "wait 1", "tap Lobby", "wait 1.5");
        var pages = game.Navigation.Stack[^1].Object.GetBelow<PageView>()[0];
        var tiles = pages.Object.GetBelow<LobbyTileCell>().ConvertAll(static tile => tile.Object);
        // Dragging left leads to the last tile and scroll position 1, dragging right back to the
        // first and 0. One drag fewer than there are tiles must be enough for the whole way, so
        // each has to choose the next tile.
        foreach (var (way, end, last) in new[] { (-1, 1, tiles.Count - 1), (1, 0, 0) })
        {
            for (var drags = 1; drags < tiles.Count; drags++)
            {
                var before = pages.NormalizedPosition.X;
                game.Play($"drag {tiles[pages.CurrentPage].Name} {way * 200} 0", "wait 1");
                // A drag has to move the row by more than 0.01, unless nothing of it is hidden or
                // it already stood at this end.
                Assert.True(
                    pages.Hidden.X < 1 || MathF.Abs(before - end) < 0.01f || MathF.Abs(pages.NormalizedPosition.X - before) > 0.01f,
                    "The row springs back.");
                ExpectWholeTiles();
            }

            Assert.Equal(last, pages.CurrentPage);
        }

        void ExpectWholeTiles()
        {
            var chosen = pages.CurrentPage;
            // Exactly one tile has its gold fully visible, and it is the one the page view calls
            // current.
            Assert.Equal(tiles[chosen].Name, Assert.Single(tiles, static tile => tile.Find("Gold")!.Get<CanvasGroup>()!.Alpha == 1).Name);

            var (view, places) = (pages.Object.Place().Rect, tiles.ConvertAll(tile => PlaceIn(pages, tile)));
            Assert.True(places[chosen].X >= view.X && places[chosen].Right <= view.Right, "The chosen table is cut off.");
            // A negative distance means that the row reaches beyond the edge, which is fine. Only
            // a gap is limited, to a sixth of the view: 200 in a view 1200 wide.
            Assert.InRange(places[0].X - view.X, float.NegativeInfinity, view.Width / 6);
            Assert.InRange(view.Right - places[^1].Right, float.NegativeInfinity, view.Width / 6);
            // A tile is faded out, wholly outside, or visible by more than 40 units; anything
            // narrower counts as a sliver.
            Assert.All(tiles.Zip(places), tile => Assert.True(
                tile.First.Get<CanvasGroup>()!.Alpha < 0.01f || tile.Second.Shared(view).Width is 0 or > 40, $"A sliver of {tile.First.Name} is shown."));
            // Measures how far a tile's right side lies beyond the view's. From just above -26 to
            // just below 90, the edge of the view would run through the tile's figures.
            Assert.All(places, place => Assert.False(place.Right - view.Right is > -26 and < 90, "A table fades in the middle of its figures."));
        }
    }

    /// <summary>
    /// Switched off, the tile is not even active. Switched on, it is visible at level 3 but can
    /// only be tapped from level 4.
    /// </summary>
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
        // One deal without the offer and one with it make a cycle of two, so the banner is due
        // after the first and third rounds and not after the second. The twelve cards below last
        // for these three rounds.
        var everyOtherDeal = new { hands_between_table_surfacing = 1, table_surfacing_for_hands = 1 };
        using var game = AtLevel(5, everyOtherDeal, ["--debug", "--cards", "10,10,10,9,10,10,10,9,10,10,10,9"]);
        game.Play("tap Chip_25");
        foreach (var due in new[] { true, false, true })
        {
            game.Play("tap Deal", "wait 0.5");
            // Checked while cards lie on the table: even when the offer is due, it has to wait for
            // the round to end.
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
    public void A_banner_keeps_its_time_while_rounds_and_screens_hide_it()
    {
        var twoOfThreeDeals = new { hands_between_table_surfacing = 1, table_surfacing_for_hands = 2 };
        // Cards for five rounds, four to a round. Three are played with auto deal here and a
        // fourth after the settings were open.
        using var game = AtLevel(5, twoOfThreeDeals, ["--debug", "--cards", string.Join(',', Enumerable.Repeat("10,10,10,9", 5))]);
        game.Play("tap Chip_25", "tap AutoDeal", "tap Stand", "tap Stand", "wait 8", "tap StopAutoDeal", "tap Stand");
        while (!BlackjackTableController.Instance.WaitingForBet) game.Run(seconds: 0.1);
        game.Run(seconds: 1);
        Assert.True(game.CanTap("PlayBanner"));

        TableBannerManager.Instance.ShowNextTableBanner();
        game.Play("wait 1", "tap Settings", "wait 5", "key Escape", "tap Deal", "tap Stand");
        while (!BlackjackTableController.Instance.WaitingForBet) game.Run(seconds: 0.1);
        // The five seconds under the settings and the round must not use up the banner's time. It
        // is therefore still there after another 2.5 seconds and gone after 5.
        foreach (var left in new[] { true, false })
        {
            game.Run(seconds: 2.5);
            Assert.Equal(left, game.CanTap("NextTableBanner"));
        }
    }

    [Fact]
    public void A_banner_that_was_pushed_aside_returns_for_the_rest_of_its_time()
    {
        using var game = AtLevel(5);
        TableBannerManager.Instance.nextTableBannerDuration = 2;
        TableBannerManager.Instance.ShowPlayTableBanner();
        TableBannerManager.Instance.ShowNextTableBanner();
        // Looks at 1.4, 2.8, 4.2 and 5.6 seconds. The next-table banner holds the place for its 2
        // seconds; then the play banner comes back, still has time left at 4.2 and is gone by 5.6.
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
        // The list is emptied after the start, so the banner and the lobby meet it in a running
        // game. Both must carry on, and the problem may be logged only once.
        KestRune.SDKCore.RemoteConfig.SetLocalOverrides("""{ "table_configs": [] }""");
        TableBannerManager.Instance.ShowPlayTableBanner();
        game.Play("tap Lobby", "wait 1", "tap Close", "tap Chip_25");
        Assert.Contains("TableConfigs array is empty.", Assert.Single(game.Headless.Lines).Text, StringComparison.Ordinal);
    }

    /// <summary>
    /// Gives a tile's rectangle in the coordinates of the page view, so that it can be compared
    /// with the view's own. Only the corner is converted, by way of world space; width and height
    /// are taken over, which requires tiles at the same scale as the view.
    /// </summary>
    static Box PlaceIn(PageView pages, SceneObject tile)
    {
        var place = tile.Place();
        var corner = pages.Transform.ToLocal(place.ToWorld(new(place.Rect.X, place.Rect.Y, 0)));
        return new(corner.X, corner.Y, place.Rect.Width, place.Rect.Height);
    }
}
