/*
 * Checks the game's conversation with its server: registering, retrying, being refused, and
 * passing the answer on. An OnlineGame records the requests with their times, Disturb queues
 * faults for an endpoint, and game.Run moves the clock through the retries. A game without a token
 * calls /install_init and one with a token calls /init; InitCalls holds both kinds in order, which
 * is what most comparisons here rest on.
 */
using System.Globalization;
using Backend;
using Engine;
using KestRune;
using KestRune.Analytics;
using KestRune.GameServer;
using Kestrune.Logging;
using Newtonsoft.Json.Linq;
using Platform;
using Tests.App;
using Xunit;

namespace Tests.Sdk.Server;

public sealed class GameServerTests
{
    [Fact]
    public void A_new_game_registers_and_is_known_from_then_on()
    {
        using var game = new OnlineGame("--idfv", "device", "--idfa", "advertising");
        SDK.Init();
        game.Run(seconds: 2);
        var install = Assert.Single(game.InitCalls);
        Assert.Equal("/install_init", install.Endpoint);
        // The indexer of a request takes a JSON path, so screen.width reaches into a nested
        // object.
        Assert.Equal(("device", "advertising", "1280"), (install["idfv"], install["idfa"], install["screen.width"]));
        Assert.Equal(("2026-03-02T20:00:00.0000000Z", "00:00:00"), (install["installed_at"], install["utc_offset"]));
        Assert.Equal((SDKCore.GameServer.InstallId, SDKCore.GameServer.ExternalId), (install["install_id"], install["external_id"]));

        game.KillAndRestart();
        SDK.Init();
        game.Run(seconds: 2);
        // The token from the first answer must have reached the disk, or the restarted game would
        // register a second time.
        Assert.Equal(("/init", game.Server.Players.All.Single().Token), (game.InitCalls[1].Endpoint, game.InitCalls[1]["token"]));
    }

    /// <summary>
    /// The pauses grow by ten seconds: 10, 20, 30, 40, 50, which gives attempts at 0, 10, 30, 60,
    /// 100 and 150. The third refusal is final, and lost connections or 503 in between do not count
    /// towards it: code7, code8 and code9 end the second row at 100. Codes 3001 and 3002 are final
    /// at once, and 3001 also asks for an update.
    /// </summary>
    [Theory]
    [InlineData("503 offline 503 404 503", "0 10 30 60 100 150", "accepted")]
    [InlineData("code7 offline code8 503 code9", "0 10 30 60 100", "refused 9")]
    [InlineData("200 offline", "0 10 30", "accepted")]       // without a token
    [InlineData("422 422 422", "0 10 30", "refused 0")]      // without a reason
    [InlineData("code3001", "0", "refused 3001, needs an update")]
    [InlineData("code3002", "0", "refused 3002")]
    public void A_game_asks_until_it_is_accepted_or_refused_for_good(string troubles, string attempts, string outcome)
    {
        using var game = new OnlineGame();
        game.Server.Disturb("/install_init", Troubles(troubles));
        var end = "accepted";
        SDKCore.GameServer.InitCallFailed += code => end = $"refused {code}";
        SDK.Init();
        // Far longer than the last expected attempt, so an attempt too many would show up in the
        // comparison.
        game.Run(seconds: 600);

        Assert.Equal(attempts, Seconds(game.InitCalls));
        Assert.Equal(outcome, SDKCore.GameServer.ShowForceUpdatePopup ? end + ", needs an update" : end);
        // A refusal leaves the task pending instead of failing it, so whoever awaits it goes on
        // when a later attempt is accepted.
        Assert.Equal(end == "accepted", SDKCore.GameServer.InitCallTask.IsCompleted);
    }

    [Fact]
    public void A_player_who_is_tired_of_waiting_has_the_next_attempt_at_once()
    {
        using var game = new OnlineGame();
        var events = new EventLog();
        game.Server.Disturb("/install_init", Troubles("offline offline 503"));
        SDK.Init();
        // The attempts at 0, 10 and 30 have failed by now, and the next would be due at 60. The
        // forced one comes at 31.
        game.Run(seconds: 31);
        SDKCore.GameServer.ForceRetryInit();
        game.Run(seconds: 2);
        Assert.Equal("0 10 30 31", Seconds(game.InitCalls));
        // An attempt that got no connection is reported with the code 0, and the count runs on
        // through the forced one.
        Assert.Equal(["1: 0", "2: 0", "3: 503", "4: 200"], events.Of("Install_Init_Call_Completed").Select(e => $"{e["count"]}: {e["http_code"]}"));
    }

    [Fact]
    public void A_game_whose_token_is_refused_registers_again()
    {
        using var game = new OnlineGame();
        SDK.Init();
        game.Run(seconds: 2);
        // The server no longer knows the game's token, so /init is refused and the game must go
        // back to /install_init by itself. Single below also shows that this adds no second
        // player.
        game.Server.Players.All.Single().Token = "another";
        SDKCore.GameServer.ForceReinit();
        game.Run(seconds: 20);
        Assert.Equal(["/install_init", "/init", "/install_init"], game.InitCalls.Select(call => call.Endpoint));
        Assert.Equal(game.Server.Players.All.Single().Token, SDKCore.GameServer.Token());
    }

    [Fact]
    public void A_call_made_before_the_game_was_refused_goes_out_when_it_is_accepted()
    {
        using var game = new OnlineGame();
        game.Server.Disturb("/install_init", Trouble.Refusal(ErrorCodes.UserBanned));
        SDK.Init();
        SDKCore.GameServer.SetCustomAttribute("colour", "green");
        // There is no token yet at this point. The call has to wait, and its token and attributes
        // must be filled in when it is sent, as the last comparison shows.
        var call = GameServerClient.LoggedCall<GameServerRequest, GameServerEmptyResponse>("/rewards/unconsumed", new GameServerRequest());
        game.Run(seconds: 5);
        Assert.False(call.IsCompleted);

        // The one prepared refusal is used up, so this attempt is accepted and releases the
        // waiting call.
        SDKCore.GameServer.ForceReinit();
        Assert.Equal(200, game.ResultOf(call).HttpStatusCode);
        var request = game.Requests.First(request => request.Endpoint == "/rewards/unconsumed");
        Assert.Equal((SDKCore.GameServer.Token(), "green"), (request["token"], request["custom_attributes.colour"]));
    }

    [Fact]
    public void Failing_listeners_and_device_facts_do_not_keep_a_game_from_its_server()
    {
        using var game = new OnlineGame();
        // One refusal followed by an acceptance makes both throwing listeners run. The facts about
        // the device fail before SDK.Init, so both calls have to do without them.
        game.Server.Disturb("/install_init", Trouble.Refusal(ErrorCodes.UserBanned));
        SDKCore.GameServer.InitCallFailed += _ => throw new InvalidOperationException("A listener to refusals");
        SDKCore.GameServer.InitCallCompleted += _ => throw new InvalidOperationException("A listener to responses");
        MachineMemory.Total.Fail();
        AppSetId.Id.Fail();
        SDK.Init();
        game.Run(seconds: 5);

        SDKCore.GameServer.ForceReinit();
        game.Run(seconds: 5);
        Assert.True(SDKCore.GameServer.InitCallTask.IsCompleted);
        // A fact that cannot be had is sent as 0 or as empty text, and the call still goes out.
        Assert.Equal(("0", ""), (game.InitCalls[1]["ram_capacity"], game.InitCalls[1]["set_app_id"]));
    }

    [Fact]
    public void What_the_server_says_reaches_those_who_come_late_too()
    {
        using var game = new OnlineGame();
        game.Server.Configs.Publish("missions", "{}");
        game.Server.InitCalls.ForEverybody["settings"] = new JObject { ["stake"] = 5 };
        game.Server.InitCalls.ForEverybody["debug"] = new JObject { ["enabled"] = false, ["slack_config"] = null };
        game.Server.InitCalls.ForEverybody["season"] = new JObject { ["public_id"] = "spring" };
        SDK.Init();
        game.Run(seconds: 2);
        // The second call gets no answer, so what is read below can come from the first answer
        // alone.
        game.Server.Disturb("/init", Trouble.Silence);
        SDKCore.GameServer.ForceReinit();
        game.Run(seconds: 1);

        InitCallResponse? response = null;
        // Registered long after the answer, the handler must be called at once: no time passes
        // before the response is used.
        SDKCore.GameServer.RegisterInitCallHandler(received => response = received);
        Assert.Equal(5, SDKCore.RemoteConfig.GetInt("stake"));
        Assert.Equal("spring", response!.GetCustomSection<AccountModel>("season")!.PublicId);
        Assert.Null(response.GetCustomSection<AccountModel>("seasons"));
        Assert.Contains("/missions", response.ConfigUrl("missions"));
        // Names must match in full; mission does not find missions.
        Assert.Null(response.ConfigUrl("mission"));
    }

    /// <summary>
    /// Each part is added to an answer that is otherwise usable, apart from the number given for
    /// missions. In the last row the name configs appears twice; Json.NET keeps the later one, so
    /// the products address is gone and null is expected.
    /// </summary>
    [Theory]
    [InlineData("'account': 7")]
    [InlineData("'settings': []")]
    [InlineData("'data_regulations': { 'gdpr': null }")]
    [InlineData("'debug': 'x'")]
    [InlineData("'update_required': [{}]")]
    [InlineData("'configs': []", null)]      // as many servers write an empty map
    public void An_odd_part_of_the_answer_costs_only_itself(string part, string? products = "/products")
    {
        using var game = new OnlineGame();
        var answer = JObject.Parse($$"""{ 'token': 'new', 'configs': { 'missions': 7, 'products': { 'url': '/products' } }, {{part}} }""");
        game.Server.Disturb("/install_init", Trouble.Answer(ServerAnswer.Json(answer)));
        SDK.Init();
        game.Run(seconds: 2);
        Assert.Equal("new", SDKCore.GameServer.Token());
        Assert.Equal(products, game.ResultOf(SDKCore.GameServer.InitCallTask).ConfigUrl("products"));
    }

    /// <summary>
    /// Focus is lost and regained at the same moment, so what counts is the time since the last
    /// init call and not the time spent away.
    /// </summary>
    [Theory]
    [InlineData(100, 1)]
    [InlineData(121, 2)]
    public void Coming_back_after_two_minutes_asks_for_news(double seconds, int calls)
    {
        using var game = new OnlineGame();
        SDK.Init();
        game.Run(seconds);
        game.Running.Lifecycle.SetFocused(false);
        game.Running.Lifecycle.SetFocused(true);
        game.Run(seconds: 2);
        Assert.Equal(calls, game.InitCalls.Count);
    }

    [Fact]
    public void No_token_reaches_the_log()
    {
        using var game = new OnlineGame();
        // Set before the start, so the most talkative level covers the init call, which brings the
        // token.
        LoggerFactory.Default.Settings.LogLevel = Kestrune.Logging.LogLevel.Verbose;
        SDK.Init();
        game.Run(seconds: 2);
        // Without any lines the next check would pass without proving a thing.
        Assert.NotEmpty(game.Lines);
        Assert.DoesNotContain(game.Lines, line => line.Text.Contains(SDKCore.GameServer.Token()));
    }

    /// <summary>
    /// Gives the times of the requests in whole seconds, so that a few frames of delay do not
    /// matter.
    /// </summary>
    static string Seconds(IEnumerable<OnlineGame.Request> requests) => string.Join(' ', requests.Select(request => $"{request.Seconds:0}"));

    /// <summary>
    /// Reads a script of faults separated by blanks: offline is a lost connection, code7 a refusal
    /// with the code 7, and a bare number such as 503 an HTTP status.
    /// </summary>
    static Trouble[] Troubles(string names) => [.. names.Split(' ').Select(name => name switch
    {
        "offline" => Trouble.NoConnection,
        ['c', 'o', 'd', 'e', .. var code] => Trouble.Refusal(long.Parse(code, CultureInfo.InvariantCulture)),
        _ => Trouble.Status(int.Parse(name, CultureInfo.InvariantCulture)),
    })];
}
