/*
 * Checks how the game decides whether to ask for the player's age, and what servers hear of it. A
 * run takes the country from the system, asks the gate on the server, checks eligibility on iOS,
 * reads the age signal and turns it into a treatment. The outcome is stored, so a later start can
 * skip the steps. Evaluate goes through the SDK's own service, while Service and Client build
 * separate ones. Values of AgeVerificationBridge play the system and must be set before a run.
 */
using System.Text;
using Backend;
using Engine;
using KestRune;
using KestRune.AgeVerification;
using Kestrune.AgeVerification;
using Platform;
using Tests.Sdk.Server;
using Xunit;
using SystemKind = Kestrune.AgeVerification.Platform;

namespace Tests.Sdk.Privacy;

public sealed class AgeVerificationTests : IDisposable
{
    const string Gate = "/age_regulated";
    /// <summary>
    /// Teen covers 13 to 17 and Child all up to 12. The null treatment has to be passed over
    /// without spoiling the others.
    /// </summary>
    const string Required = """{"age_verification_required":true,"treatments":{"Teen":{"from":13,"to":17},"x":null,"Child":{"to":12}}}""";

    readonly OnlineGame game = new("--billing_country", "br");
    /// <summary>
    /// Collects the requests to the gate only. Its count shows whether a start used the stored
    /// decision or asked again, also across a restart.
    /// </summary>
    readonly List<ServerRequest> asked = [];

    public AgeVerificationTests() => game.Server.Received += request =>
    {
        if (request.Path.EndsWith(Gate, StringComparison.Ordinal)) asked.Add(request);
    };

    public void Dispose() => game.Dispose();

    [Fact]
    public void Where_the_age_matters_servers_hear_of_it_and_later_starts_ask_nobody()
    {
        (AgeVerificationBridge.Youngest.Value, AgeVerificationBridge.Oldest.Value) = (13, 15);
        // Started before Init, so that the result is ready for the first init call.
        SDK.StartAgeVerificationEarly();
        SDK.Init();
        game.Run(seconds: 2);
        var request = Assert.Single(asked).Text;
        // The country was given in small letters and is sent in capitals.
        Assert.Equal($$"""{"app_id":"{{SDK.GameServer.Config!.AppId}}","jurisdiction":"BR","platform":"android","installed_at":null}""", request);
        const string Teen = """{"av_age_treatment":"teen","av_age_scheme":"declared","av_jurisdiction_country":"BR"}""";
        Assert.Contains(Teen, game.InitCalls[0].Text);
        Assert.Contains(Teen, game.Requests.First(call => call.Endpoint == "/rewards/unconsumed").Text);

        var full = Evaluate();
        // Durations differ from run to run and are left out. The decision path repeats four
        // results in short: j the country, g the gate, e the eligibility and t the treatment.
        Assert.Equal(
            "av_age_treatment=teen av_age_scheme=declared av_jurisdiction_country=BR av_platform=android av_jurisdiction_status=available "
            + "av_jurisdiction_source=play_billing_client av_eligibility_status=not_attempted av_eligibility_source=none av_signal_status=success "
            + "av_gate_outcome=enabled av_treatment_mapped=TRUE av_schema_version=3 av_gate_http_code=200 av_gate_error_class=none "
            + "av_prompt_shown=FALSE av_prompt_outcome=not_shown av_decision_outcome=ask av_decision_path=j=BR;g=enabled;e=not_attempted;t=teen "
            + "av_degraded=TRUE av_eligibility_timed_out=FALSE av_eligibility_skipped=FALSE av_flow_session_index=1 av_flow_stages=J:1,G:1,D:1,A:1",
            string.Join(' ', full.Where(pair => !pair.Key.EndsWith("_ms", StringComparison.Ordinal)).Select(pair => $"{pair.Key}={pair.Value}")));

        game.KillAndRestart();
        // The restored attributes are equal down to the durations, so they come from the stored
        // decision and not from a new run.
        Assert.Equal(full, Evaluate());
        Assert.Single(asked);
    }

    /// <summary>
    /// Only a readable answer with status 200 counts, whether it says yes or no. The rest is
    /// Unknown with a class of error: 503 and silence are Network, 304 is HttpError, and a body
    /// that can't be read is ParseError, such as an age too large for an int.
    /// </summary>
    [Theory]
    [InlineData(200, "{}", GateOutcome.Disabled, GateErrorClass.None)]
    [InlineData(200, Required, GateOutcome.Enabled, GateErrorClass.None)]
    [InlineData(503, Required, GateOutcome.Unknown, GateErrorClass.Network)]
    [InlineData(304, Required, GateOutcome.Unknown, GateErrorClass.HttpError)]
    [InlineData(200, "", GateOutcome.Unknown, GateErrorClass.ParseError)]
    [InlineData(200, "null", GateOutcome.Unknown, GateErrorClass.ParseError)]
    [InlineData(200, "<html>", GateOutcome.Unknown, GateErrorClass.ParseError)]
    [InlineData(200, """{"age_verification_required":true,"treatments":{"a":{"from":99999999999}}}""", GateOutcome.Unknown, GateErrorClass.ParseError)]
    [InlineData(null, "silence", GateOutcome.Unknown, GateErrorClass.Network)]
    public void Only_an_answer_of_the_gate_is_kept(int? status, string body, GateOutcome outcome, GateErrorClass error)
    {
        game.Server.Disturb(Gate, status is { } code ? Trouble.Answer(new(code, Encoding.UTF8.GetBytes(body))) : Trouble.Silence);
        var data = game.ResultOf(Service().InitializeAsync()).Value!.Value.Data!;
        Assert.Equal((outcome, error, status), (data.GateResponse!.Outcome, data.GateResponse.ErrorClass, data.GateResponse.HttpStatusCode));
        Assert.Equal(outcome == GateOutcome.Enabled, data.Decision == AgeVerificationDecision.Ask);
        // A silent server may hold the run for about ten seconds and no longer.
        Assert.InRange(game.Running.Clock.SinceStart.TotalSeconds, 0, 10.2);

        game.KillAndRestart();
        Evaluate();
        // An Unknown outcome isn't stored, so the next start asks a second time; Enabled and
        // Disabled are settled with one request.
        Assert.Equal(outcome == GateOutcome.Unknown ? 2 : 1, asked.Count);
    }

    [Theory]
    [InlineData("another key")]
    [InlineData("")]
    public void The_gate_refuses_what_the_game_has_not_signed(string key)
    {
        // Only the key is swapped; address and app id stay right, so the 401 can come from nothing
        // but the signature.
        var response = game.ResultOf(Client(SDKCore.ResolveAgeVerificationGateConfig()! with { SignatureKey = key }).CallAsync(new("android", "BR")));
        Assert.Equal((GateOutcome.Unknown, 401), (response.Outcome, response.HttpStatusCode));
    }

    /// <summary>
    /// The lower end of the signal decides: 10 to 14 is a child although 14 lies in Teen. 19 fits
    /// no treatment and is the one row that counts as not mapped. Statuses 4 and 6 are failures and
    /// aren't stored, so a later start can try again, while a refusal or an unknown status is kept.
    /// </summary>
    [Theory]
    [InlineData(1, 10, 14, "child TRUE success", true)]
    [InlineData(1, -1, -1, "child TRUE success", true)]
    [InlineData(1, 17, -1, "teen TRUE success", true)]
    [InlineData(1, 19, 25, "unknown FALSE success", true)]
    [InlineData(3, 14, 15, "unknown TRUE declined", true)]
    [InlineData(4, 14, 15, "unknown TRUE error", false)]
    [InlineData(6, 14, 15, "unknown TRUE api_unavailable", false)]
    [InlineData(42, 14, 15, "unknown TRUE 42", true)]
    public void The_age_signal_decides_the_treatment(int status, int from, int to, string expected, bool kept)
    {
        game.Server.Disturb(Gate, Trouble.Answer(new(200, Encoding.UTF8.GetBytes(Required))));
        (AgeVerificationBridge.Status.Value, AgeVerificationBridge.Youngest.Value, AgeVerificationBridge.Oldest.Value) = (status, from, to);
        var full = Evaluate();
        Assert.Equal(expected, $"{full["av_age_treatment"]} {full["av_treatment_mapped"]} {full["av_signal_status"]}");
        // 3 is the schema version that must match; with null for the country, a decision for any
        // country is accepted.
        Assert.Equal(kept, new AgeVerificationDecisionStore().TryLoad(3, null, out _, out _));
    }

    [Fact]
    public void A_start_that_learns_no_country_does_not_switch_the_question_off_for_good()
    {
        AgeVerificationBridge.Country.Value = "";
        // Without a country only the waiting time is reported. Nothing may be stored here, or the
        // next start would never reach its question.
        Assert.Equal(["av_init_wait_ms"], Evaluate().Keys);
        game.KillAndRestart();
        Assert.Equal("ask", Evaluate()["av_decision_outcome"]);
    }

    [Fact]
    public void A_system_that_throws_is_a_signal_too()
    {
        // An exception from the system is turned into a status and an error code, and the run
        // still ends with a full set of attributes.
        AgeVerificationBridge.Status.Fail();
        var full = Evaluate();
        Assert.Equal(("api_unavailable", "-200"), (full["av_signal_status"], full["av_age_error_code"]));
    }

    /// <summary>
    /// On iOS only a plain no (2) spares the question; an error or an answer after 1.5 seconds,
    /// which is too late, leads to asking. The server can skip the check, Android never makes it,
    /// and another system isn't asked at all.
    /// </summary>
    [Theory]
    [InlineData(SystemKind.Ios, 1, 0, false, "ask j=BR;g=enabled;e=TRUE;t=adult shared")]
    [InlineData(SystemKind.Ios, 2, 0, false, "not_ask j=BR;g=enabled;e=FALSE;t=unknown not_shown")]
    [InlineData(SystemKind.Ios, 4, 0, false, "ask j=BR;g=enabled;e=error;t=adult shared")]
    [InlineData(SystemKind.Ios, 2, 1.5, false, "ask j=BR;g=enabled;e=api_unavailable;t=adult shared")]
    [InlineData(SystemKind.Ios, 2, 0, true, "ask j=BR;g=enabled;e=not_attempted;t=unknown not_shown")]
    [InlineData(SystemKind.Android, 2, 0, false, "ask j=BR;g=enabled;e=not_attempted;t=adult not_shown")]
    [InlineData(SystemKind.Other, 1, 0, false, "not_ask j=BR;g=enabled;e=not_attempted;t=unknown not_shown")]
    public void Behind_the_gate_only_a_clear_no_spares_the_question(SystemKind system, int eligibility, double delay, bool ignore, string expected)
    {
        if (ignore)
        {
            var answer = ServerAnswer.Json(new { age_verification_required = true, ignore_ios_eligibility_check = true });
            game.Server.Disturb(Gate, Trouble.Answer(answer));
        }

        (AgeVerificationBridge.Eligibility.Value, AgeVerificationBridge.Delay.Value) = (eligibility, delay);
        // The Android fetcher serves each row and only the Platform is changed, so the same bridge
        // values can play the three systems.
        var service = new AgeVerificationService(new AndroidDataFetcher(), Client()) { Platform = system };
        var full = game.ResultOf(service.InitializeAsync()).Value!.Value.InitCustomAttributes;
        Assert.Equal(expected, $"{full["av_decision_outcome"]} {full["av_decision_path"]} {full["av_prompt_outcome"]}");
        Assert.Equal((delay > 1, ignore), (full["av_eligibility_timed_out"] == "TRUE", full["av_eligibility_skipped"] == "TRUE"));
        // The three are treatment, scheme and country, the same that the init call carries;
        // without a question there are none.
        Assert.Equal(full["av_decision_outcome"] == "ask" ? 3 : 0, service.CustomAttributes.Count);
    }

    /// <summary>
    /// The first start stores a decision for GB. The next one finds another country, so that
    /// decision no longer holds.
    /// </summary>
    [Fact]
    public void A_country_that_the_system_names_outdates_the_decision_for_another()
    {
        AgeVerificationBridge.Country.Value = "GB";
        Assert.Equal(["av_init_wait_ms"], Evaluate().Keys);

        game.KillAndRestart();
        AgeVerificationGateNative.Outcome.Value = 0;
        var full = Evaluate();
        // A stage keeps the number of the session that first reached it. GB came as far as D in
        // session 1, and only the second start got to A, hence A:2.
        Assert.Equal(("adult", "J:1,G:1,D:1,A:2"), (full["av_age_treatment"], full["av_flow_stages"]));
        Assert.Equal((true, false), (full.ContainsKey("av_native_phase_ms"), full.ContainsKey("av_gate_ms")));
        // The one request is that of the first start. The second took its gate outcome from the
        // native side, which is why it reports a native phase and no gate time.
        Assert.Single(asked);
    }

    [Theory]
    [InlineData("""{"SchemaVersion":2,"Country":"BR"}""")]
    [InlineData("""{"SchemaVersion":3,"Coun""")]
    public void An_old_or_torn_decision_is_none(string stored)
    {
        // The file is written before the game has saved anything, so the folder may not exist yet.
        Directory.CreateDirectory(game.Running.Device.DataFolder);
        File.WriteAllText(Path.Combine(game.Running.Device.DataFolder, "av_decision.json"), stored);
        // Stored stages are read leniently: J and G stay at 7, while the unknown X and the entries
        // without a proper name or number are dropped. D and A are then entered anew with session
        // 1.
        game.Running.Settings.SetText(AgeVerificationFlowStages.PrefsKey, "J:7,G:7,X:2,D:oops,:5,E:");
        Assert.Equal("J:7,G:7,D:1,A:1", Evaluate()["av_flow_stages"]);
    }

    /// <summary>
    /// The start waits one second for the system and then goes on without age attributes. Setting
    /// the clock back a day must not stretch the wait, so it can't be measured by the time of day.
    /// </summary>
    [Fact]
    public void A_system_that_never_answers_holds_the_start_for_one_second_whatever_the_clock_shows()
    {
        AgeVerificationBridge.Delay.Value = double.PositiveInfinity;
        SDK.Init();
        game.Running.Clock.SetNow(game.Running.Clock.Now.AddDays(-1));
        game.Run(seconds: 3);
        Assert.InRange(game.InitCalls[0].Seconds, 1, 1.5);
        Assert.DoesNotContain("av_", game.InitCalls[0].Text);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_run_that_was_called_off_makes_room_for_a_new_one(bool beforehand)
    {
        using var calledOff = new CancellationTokenSource();
        var service = Service();
        // Covers both cases: a token cancelled before the run begins and one cancelled while it is
        // under way. Cancelling a second time does nothing.
        if (beforehand) calledOff.Cancel();
        var first = service.InitializeAsync(calledOff.Token);
        calledOff.Cancel();
        game.Run(seconds: 0.1);
        Assert.Equal((true, false), (first.IsCanceled, service.IsInitialized));
        // Calls made while a run is under way share its task, so the work isn't done twice. The
        // cancelled task must not be handed out here.
        Assert.Same(service.InitializeAsync(), service.InitializeAsync());
        Assert.True(game.ResultOf(service.InitializeAsync()).IsSuccess);
    }

    /// <summary>
    /// The forced gate leads to the question, but its decision is not stored, so later starts
    /// without the switch decide for themselves.
    /// </summary>
    [Fact]
    public void A_forced_gate_leaves_nothing_behind()
    {
        AgeVerificationDebug.ForceGateEnabled = true;
        SDK.AgeVerification = new AgeVerificationProxyAdapter(() => new("", "app", null));
        Assert.Equal("ask", Evaluate()["av_decision_outcome"]);
        Assert.False(new AgeVerificationDecisionStore().TryLoad(3, null, out _, out _));
    }

    /// <summary>
    /// The lowest bound is no gate, since no treatment lies below it: 0 goes in the first rows and
    /// 18 in the last. Equal bounds count once. When more than three remain, the two lowest and the
    /// highest are kept: 10, 13, 16, 18, 21 become 10, 13, 21.
    /// </summary>
    [Theory]
    [InlineData(new[] { 0, 13, 16, 18 }, new[] { 13, 16, 18 })]
    [InlineData(new[] { 0, 10, 13, 16, 18, 21 }, new[] { 10, 13, 21 })]
    [InlineData(new[] { 0, 13, 13 }, new[] { 13 })]
    [InlineData(new[] { 18 }, new int[0])]
    public void A_system_takes_three_gates_at_most(int[] lowerBounds, int[] gates) =>
        Assert.Equal(gates, IosAgeGateSelector.SelectGates([.. lowerBounds.Select(from => new AgeTreatment($"{from}", from, null))]));

    /// <summary>
    /// Without a config it uses the one the SDK resolves, so the address, app id and key match what
    /// the test server expects.
    /// </summary>
    static HttpAgeVerificationGateClient Client(GateEndpointConfig? config = null)
    {
        config ??= SDKCore.ResolveAgeVerificationGateConfig()!;
        return new(config.Url, config.AppId, config.SignatureKey);
    }

    static IAgeVerificationService Service() => AgeVerificationService.Create(Client());

    /// <summary>
    /// Makes a whole start as the SDK does it. Initializing is awaited first, because the
    /// attributes are only complete once the decision has been made or loaded.
    /// </summary>
    Dictionary<string, string> Evaluate()
    {
        return game.ResultOf(Decorated());

        static async Task<Dictionary<string, string>> Decorated()
        {
            await SDK.AgeVerification.InitializeAsync();
            var full = new Dictionary<string, string>();
            await SDK.AgeVerification.DecorateAsync(full, fullPayload: true);
            return full;
        }
    }
}
