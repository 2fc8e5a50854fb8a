/*
 * Follows the game from its start to the first bet, and from one table to another, in a headless
 * game whose clock moves only as the tests run it. GameStart.Begin sets the launch going; Play,
 * Run and Frame then carry it on. A scripted tap waits for its control, so "tap Chip_25" doubles
 * as waiting until a table can be played. Tests make their own game, since the server, graphics,
 * sound or launch address differ.
 */
using Backend;
using Blackjack;
using Engine;
using Engine.Tests;
using Xunit;

namespace Tests.App;

public sealed class LaunchTests
{
    [Theory]
    [InlineData(true, 0, 2)]
    [InlineData(false, 4.5, 6.5)]
    public void The_first_bet_waits_for_the_server_but_not_for_ever(bool online, double earliest, double latest)
    {
        // Without the server in process the request fails, and the table comes only after 4.5 to
        // 6.5 seconds on the game's clock.
        using var game = HeadlessGame.Start(setup => online
            ? setup with { WebHandler = new ServerInProcess(new LocalServer(time: new GameTimeProvider())) }
            : setup);
        GameStart.Begin(game.Game);
        game.Play("tap Chip_25");
        Assert.InRange(game.Game.Clock.SinceStart.TotalSeconds, earliest, latest);
        Assert.Equal(25, BlackjackTableController.Instance.DealBet);
        var errors = game.Lines.Where(line => line.Kind is JournalKind.Error or JournalKind.Exception);
        // Only the part before the dash is compared. Offline, exactly one error is expected, and
        // online none.
        Assert.Equal(online ? [] : ["[AgeVerification] [Gate] Transport error"], errors.Select(line => line.Text.Split(" — ")[0]));
    }

    [Fact]
    public void A_hand_that_taps_through_the_start_can_bet_at_once()
    {
        using var game = HeadlessGame.Start();
        GameStart.Begin(game.Game);
        var (input, canvases) = (game.Game.Input, game.Game.Canvases);
        // Seven seconds are enough even without a server, where the table is there after 6.5 at
        // the latest. With 0.2 seconds for each round of the loop this makes about 35 taps.
        while (game.Game.Clock.SinceStart.TotalSeconds < 7)
        {
            // Until the chip exists, the presses land wherever the pointer happens to be, on
            // whatever the start shows there.
            if (canvases.FindControl("Chip_25") is { } chip) input.MovePointer(canvases.VisibleMiddle(chip)!.Value);
            input.PressPointer();
            game.Run(seconds: 0.1);
            input.ReleasePointer();
            game.Run(seconds: 0.1);
        }

        // Several taps may hit the chip, so the sum isn't fixed.
        Assert.NotEqual(0, BlackjackTableController.Instance.DealBet);
    }

    [Fact]
    public void Nothing_black_is_seen_from_the_first_frame_to_the_table()
    {
        using var picture = new FlatPicture();
        using var game = HeadlessGame.Start(setup => setup with { Graphics = picture, WindowSize = new(640, 400) });
        GameStart.Begin(game.Game);
        // The first frame is checked before anything is asked about the fade, and the loop ends
        // once no fade effect is left in the scenes.
        do
        {
            // The room is drawn behind the flat display, as soon as there is one.
            picture.Background = game.Game.Scenes.Loaded.Count > 1 ? Color.White : Color.Black;
            game.Frame();
            // The point lies in the middle of the width and a quarter down the window. Green
            // stands for brightness: less than 20 counts as black.
            Assert.InRange(picture.PixelAt(320, 100).Green, 20, 255);
        }
        while (game.Game.Scenes.FindFirst<UIFadeEffect>() != null);
    }

    [Fact]
    public void The_room_is_heard_only_once_the_player_s_settings_are_there()
    {
        var device = new RecordingDevice();
        using var game = HeadlessGame.Start(setup => setup with { SoundDevice = device });
        GameStart.Begin(game.Game);
        game.Run(seconds: 1);
        var room = Assert.Single(device.Voices, static voice => voice.Clip == "ambience");
        // The sound of the room already plays after a second, but silently. The same voice is
        // looked at again below, so it must be turned up and not merely replaced by another.
        Assert.Equal(0, room.Volume);
        game.Play("tap Chip_25\nwait 1");
        Assert.Equal(1, room.Volume);
    }

    [Fact]
    public void The_link_that_started_the_game_is_reported_once()
    {
        const string Link = "blackjack://open?from=friend";
        var server = new LocalServer(time: new GameTimeProvider());
        using var game = HeadlessGame.Start(setup => setup with { WebHandler = new ServerInProcess(server), LaunchAddress = Link });
        GameStart.Begin(game.Game);
        game.Run(seconds: 10);
        // This fails for a second report just as for a missing one; ten seconds leave time for
        // either to arrive.
        var opened = Assert.Single(server.Events.Latest, one => (string?)one["name"] == "DeepLink_Opened");
        Assert.Equal(Link, (string?)opened.SelectToken("payload.details"));
    }

    [Fact]
    public void The_back_key_leaves_nobody_before_an_empty_window()
    {
        using var game = HeadlessGame.Start();
        GameStart.Begin(game.Game);
        game.Play("wait 1\nkey Escape\nwait 1");
        // The key comes while the splash screen is up, and a second later the screen must still be
        // there.
        Assert.Single(game.Game.Scenes.All<SplashScreen>());
    }

    [Fact]
    public void Whoever_is_sent_to_two_tables_at_once_ends_at_the_later_one()
    {
        using var game = HeadlessGame.Start();
        GameStart.Begin(game.Game);
        game.Play("tap Chip_25");
        var tables = BlackjackConfig.TableConfigs!;
        BlackjackApplication.Instance.GoToTable(tables[1], new()).Forget();
        // The first move is still under way here, since no frame has run in between.
        BlackjackApplication.Instance.GoToTable(tables[2], new()).Forget();
        game.Run(seconds: 5);
        Assert.Equal(tables[2].EnvironmentId, game.Game.Scenes.Active.Name);
        // One scene stays loaded beside the room, so a third would be the room of the first move,
        // left behind.
        Assert.Equal(2, game.Game.Scenes.Loaded.Count);
        game.Play("tap Chip_100");
        Assert.Equal(100, BlackjackTableController.Instance.DealBet);
    }

    [Theory]
    [InlineData("Submarine")]
    [InlineData("Empty")]        // it loads, and nothing in it can be entered
    public void A_move_that_fails_leaves_the_player_at_a_table(string room)
    {
        using var game = HeadlessGame.Start();
        GameStart.Begin(game.Game);
        game.Game.Scenes.Plan("Empty", () => []);
        game.Play("tap Chip_25");
        // The task is kept and not forgotten, because the test needs to see that the move failed.
        var move = BlackjackApplication.Instance.GoToTable(new DailyChallengeTableConfig { TableId = "Lost", EnvironmentId = room }, new());
        game.Run(seconds: 3);
        Assert.True(move.IsFaulted);
        // Betting and dealing show that the table can be played on, not merely that it is visible.
        game.Play("tap Chip_25\ntap Deal");
    }

    [Fact]
    public void A_table_in_a_room_that_this_version_lacks_can_be_played()
    {
        using var game = HeadlessGame.Start();
        GameStart.Begin(game.Game);
        game.Play("tap Chip_25");
        var table = BlackjackConfig.TableConfigs![1];
        // The same unknown room makes the move to a daily challenge fail above; a regular table
        // must open all the same. The object from the configuration is changed itself, and the
        // move gets that very object.
        table.EnvironmentId = "Submarine";
        BlackjackApplication.Instance.GoToTable(table, new()).Forget();
        game.Run(seconds: 3);
        game.Play("tap Chip_100");
        Assert.Equal(100, BlackjackTableController.Instance.DealBet);
    }
}
