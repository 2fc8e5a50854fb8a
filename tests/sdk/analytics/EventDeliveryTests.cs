/*
 * Follows events from the log call through the two queue files to the batches that the game's
 * server receives. CoreFile and ModuleFile stand for the two pipelines, which draw their ids from
 * one counter. Settle gets the events of the start out of the way, Run lets game time pass, and
 * KillAndRestart shows what the files keep. Sending has a rhythm of 15 seconds, so a run of 16
 * brings a test its batch.
 */
using System.Text;
using Backend;
using Engine;
using KestRune;
using KestRune.Analytics;
using Kestrune.Analytics;
using Newtonsoft.Json.Linq;
using Xunit;
using static Tests.Sdk.Analytics.ReportingGame;

namespace Tests.Sdk.Analytics;

public sealed class EventDeliveryTests
{
    [Theory]
    [InlineData(CoreFile, 7, NetworkReach.Carrier, "false", "false")]
    [InlineData(ModuleFile, 1, NetworkReach.Local, "true", "false")]
    [InlineData(ModuleFile, 1, NetworkReach.None, "true", "true")]
    public void An_event_is_stored_and_sent_as_it_was_when_it_was_logged(
        string file, byte version, NetworkReach network, string wifi, string offline)
    {
        using var game = new ReportingGame();
        game.Settle();
        game.Headless.Game.Device.Network = network;
        // Offset 24 of the header holds the next write position, so the record logged next begins
        // here.
        var start = BitConverter.ToInt32(SharedFile.ReadBytes(game.PathOf(file)), 24);
        var id = game.Headless.Game.Settings.GetInt("KRN_Analytics_EventCounter") + 1;
        var payload = new Dictionary<string, object?> { ["bet"] = 25, ["won"] = true, ["où"] = null };
        Log(file, "First", payload);
        // Emptying the payload after the call shows that its contents were taken while the event
        // was being logged.
        payload.Clear();
        Log(file, "Second");

        var first = Json(id, "First", """{"bet":25,"won":true,"où":null}""");
        var text = Encoding.UTF8.GetBytes(first);
        // The prefix covers the version byte, two bytes for the text's length and the text. That
        // length is written seven bits at a time, low part first: 300 gives 0xAC, 0x02 and a
        // prefix of 303. Two bytes serve for 128 to 16,383 bytes, counted after the encoding
        // because "ù" takes two.
        byte[] record = [.. BitConverter.GetBytes(text.Length + 3), version, (byte)(text.Length | 0x80), (byte)(text.Length >> 7), .. text];
        Assert.Equal(record, SharedFile.ReadBytes(game.PathOf(file))[start..][..record.Length]);

        game.Run(seconds: 16);
        var events = $"{first}, {Json(id + 1, "Second", "null")}";
        Assert.Equal(
            $$"""{ "wifi" : {{wifi}}, "token" : "{{SDK.GameServer.Token()}}", "events" : [{{events}}] }""",
            Assert.Single(game.Batches).Body);

        // The expected time is fixed, so it depends on how long Settle takes. Offline is stated
        // for each event, wifi once for the batch.
        string Json(int id, string name, string payload) =>
            $$"""{"id":{{id}},"name":"{{name}}","game_type":null,"screen_name":null,"argument_type":null,"argument_value":null"""
            + $$""","subgame":null,"payload":{{payload}},"created_at":"2026-03-02T20:00:25.0000000Z","app_version":"1.8.0","offline":{{offline}}"""
            + $$""","session_id":1}""";
    }

    [Theory]
    [InlineData(CoreFile)]
    [InlineData(ModuleFile)]
    public void Events_wait_for_company_go_in_fifties_and_are_sent_again_half_a_minute_after_a_failure(string file)
    {
        using var game = new ReportingGame();
        game.Run(seconds: 2.5);
        Assert.Equal(["BinaryQueueLoaded", "Session_Start", "SessionStart_1"], game.ArrivedNames.Take(3));
        Assert.Equal(1, (int)game.Arrived[0]["id"]!);
        game.Settle();

        // One banner impression alone sends nothing in 50 seconds, but it stays queued and makes
        // 120 events with the taps.
        Log(file, "Ad_Impression_Banner");
        game.Run(seconds: 50);
        Assert.Empty(game.Batches);

        var start = game.Headless.Game.Clock.SinceStart.TotalSeconds;
        // A batch is counted before its answer is chosen, so the second gets the 500 and its 50
        // events come again as the third.
        game.ServerTrouble = () => game.Batches.Count == 2 ? Trouble.Status(500) : null;
        for (var i = 0; i < 119; i++) Log(file, "Tap");
        game.Run(seconds: 60);
        Assert.Equal([50, 50, 50, 20], game.Batches.Select(batch => EventsIn(batch.Body).Length));
        // Rounds down to multiples of 3 seconds, so a batch at 16.2 counts as 15 and its repeat 30
        // seconds later as 45.
        Assert.Equal([15, 15, 45, 45], game.Batches.Select(batch => (int)((batch.Seconds - start) / 3) * 3));
        Assert.Equal(game.Batches[1].Body, game.Batches[2].Body);
    }

    [Theory]
    [InlineData(CoreFile)]
    [InlineData(ModuleFile)]
    public void What_a_killed_game_has_left_goes_out_at_once_and_only_once(string file)
    {
        using var game = new ReportingGame();
        game.Settle();
        Log(file, "Left");
        // Init gets no answer in the new run, so the event left over has to go out without waiting
        // for one.
        game.KillAndRestart(_ => game.Server.Disturb("/init", Trouble.Silence));
        game.Run(seconds: 0.5);
        Assert.Contains("Left", game.ArrivedNames);
        game.Run(seconds: 5);
        game.KillAndRestart();
        game.Run(seconds: 5);
        Assert.Single(game.ArrivedNames, "Left");
    }

    [Fact]
    public void Events_that_waited_while_the_game_was_refused_go_out_when_it_is_accepted()
    {
        using var game = new ReportingGame(game =>
        {
            Platform.Adjust.Delay.Value = double.PositiveInfinity;
            game.Server.Disturb("/install_init", Trouble.Refusal(3001));
        });
        Log(ModuleFile, "Waited");
        // This is well past the usual 15 seconds, so an empty list means that sending is held back
        // and not merely due later.
        game.Run(seconds: 40);
        Assert.Empty(game.Batches);
        SDK.GameServer.ForceReinit();
        game.Run(seconds: 3);
        Assert.Contains("Waited", game.ArrivedNames);
        Assert.Contains("Session_Start", game.ArrivedNames);
    }

    [Fact]
    public void A_field_that_is_too_long_drops_its_event_without_using_up_an_id()
    {
        using var game = new ReportingGame();
        game.Settle();
        (int Longest, Func<string, Event> With)[] fields =
        [
            (255, text => new() { Name = text }),
            (32, text => new() { Name = "e", GameType = text }),
            (32, text => new() { Name = "e", ScreenName = text }),
            (32, text => new() { Name = "e", ArgumentType = text }),
            (255, text => new() { Name = "e", ArgumentValue = text }),
            (24, text => new() { Name = "e", Subgame = text }),
        ];
        foreach (var (longest, with) in fields)
        {
            // One character too many drops the event, the exact length keeps it. The six that are
            // kept must have consecutive ids, which shows that the dropped ones took none.
            Core.LogEvent(with(new string('x', longest + 1)));
            Core.LogEvent(with(new string('y', longest)));
        }

        game.Run(seconds: 16);
        Assert.DoesNotContain("xxx", Assert.Single(game.Batches).Body);
        Assert.Equal(Enumerable.Range((int)game.Arrived[0]["id"]!, 6), game.Arrived.Select(one => (int)one["id"]!));
        Assert.Equal(
            $"[RORIDU][Analytics] Event Subgame \"{new string('x', 25)}\" is exceeding 24 characters limit. Event will not be logged",
            game.Headless.Lines[^1].Text);
    }

    [Theory]
    [InlineData(CoreFile)]
    [InlineData(ModuleFile)]
    public void An_event_that_makes_no_JSON_holds_up_no_other(string file)
    {
        using var game = new ReportingGame();
        game.Settle();
        var circle = new Dictionary<string, object?>();
        circle["self"] = circle;
        Log(file, "Before");
        Log(file, "Circle", circle);
        Log(file, "Raw", new() { ["broken"] = new JRaw("{") });
        Log(file, "No number", new() { ["rate"] = float.NaN });
        // Three odd payloads make two errors: Circle and Raw are lost, while the event with NaN
        // still arrives.
        Assert.Equal([JournalKind.Error, JournalKind.Error], game.Headless.Lines.Select(line => line.Kind));

        game.KillAndRestart();
        game.Run(seconds: 5);
        // Intersect leaves out the session events and keeps the order of arrival.
        Assert.Equal(["Before", "No number"], game.ArrivedNames.Intersect(["Before", "Circle", "Raw", "No number"]));
    }

    [Fact]
    public void Records_of_earlier_versions_of_the_game_are_sent_too()
    {
        using var game = new ReportingGame(game =>
        {
            using var queue = new BinaryQueue(game.PathOf(CoreFile));
            queue.Initialize();
            // A record of version 1 ends after its time, so id and session are expected as 0 and
            // offline as false. Its payload value is plain text.
            queue.Add(OldRecord(1, payload => payload.Write("25"), _ => { }));
            queue.Add(OldRecord(6, payload => payload.WriteObject(2.5m), rest =>
            {
                // Version 6 goes on with offline, session, game type, screen, argument type,
                // argument value, subgame and id. The order must stay, since the fields carry no
                // names.
                rest.Write(true);
                rest.Write(3);
                foreach (var text in new[] { "classic", null, "reason", "win", null }) rest.WriteNullableString(text);
                rest.Write(77);
            }));
        });
        game.Run(seconds: 35);
        Assert.Equal(
            [
                """[0,"Old",null,null,null,null,null,{"bet":"25"},"then","1.0",false,0]""",
                """[77,"Old","classic",null,"reason","win",null,{"bet":2.5},"then","1.0",true,3]""",
            ],
            game.Arrived.Take(2).Select(one => JSON.Serialize(one.PropertyValues())));

        static MemoryStream OldRecord(byte version, Action<BinaryWriter> value, Action<BinaryWriter> rest)
        {
            var writer = new BinaryWriter(new MemoryStream());
            writer.Write([version, 0]);
            writer.Write("Old");
            writer.Write("1.0");
            writer.Write(1);
            writer.Write("bet");
            value(writer);
            writer.Write("then");
            rest(writer);
            // Disposing the writer would close the stream that is handed on; reading BaseStream
            // flushes the writer instead.
            return (MemoryStream)writer.BaseStream;
        }
    }

    [Fact]
    public void A_round_has_one_id_in_both_pipelines_and_a_screen_without_payload_is_not_lost_in_it()
    {
        using var game = new ReportingGame();
        game.Settle();
        Core.LogGameStart(GameStartType.New, "Game_Screen");
        Module.SendEvent(new AnalyticsEvent { Name = "Screen_Shown", Categories = ["Global"], Data = { ["screen_name"] = "Lobby" } });
        Core.LogGameEnd(GameEndReason.Win, "Game_Screen");
        Log(ModuleFile, "Between");
        Core.LogGameStart(GameStartType.New, "Game_Screen");
        game.Run(seconds: 16);

        // The two pipelines send separately, so the order of arrival proves nothing; sorting by
        // the shared ids restores the order of logging. An event without a round gives null.
        var rounds = game.Arrived.OrderBy(one => (int)one["id"]!).Select(one => (string?)one.SelectToken("payload.game_round_id")).ToList();
        Assert.Equal([rounds[0], rounds[0], rounds[0], null], rounds[..4]);
        Assert.NotEqual(Guid.Parse(rounds[0]!), Guid.Parse(rounds[4]!));
        Assert.Equal("Lobby", Core.LastShownScreenName);
    }
}
