using Backend;
using Engine;
using KestRune;
using Kestrune.Analytics;
using Newtonsoft.Json.Linq;

namespace Tests.Sdk.Analytics;

/// <summary>Both pipelines with all their sinks, the game server's client and its server, and nothing else of the game.</summary>
sealed class ReportingGame : ServedGame
{
    public const string CoreFile = "krn_analytics_binary_queue";
    public const string ModuleFile = "new_krn_analytics_binary_queue";

    /// <param name="prepare">Called before the pipelines start for the first time.</param>
    public ReportingGame(Action<ReportingGame>? prepare = null)
    {
        Server.Received += Hear;
        Start(prepare);
    }

    public static EventPipeline Core => SDKCore.Analytics;

    public static IAnalytics Module => SDK.GetModule<IAnalytics>()!;

    /// <summary>What goes wrong with the next batch, if anything.</summary>
    public Func<Trouble?> ServerTrouble { get; set; } = () => null;

    public string AppVersion { get; set; } = "1.8.0";

    /// <summary>Every batch that was sent, taken or not.</summary>
    public List<(string Body, double Seconds)> Batches { get; } = [];

    /// <summary>The events of the batches that went well.</summary>
    public List<JObject> Arrived { get; } = [];

    public IEnumerable<string?> ArrivedNames => Arrived.Select(one => (string?)one["name"]);

    public static JObject[] EventsIn(string body) => [.. JSON.Deserialize<JObject>(body)!["events"]!.Cast<JObject>()];

    /// <summary>Logs through the pipeline that has this queue file.</summary>
    public static void Log(string file, string name, Dictionary<string, object?>? payload = null)
    {
        if (file == CoreFile) Core.LogEvent(name, payload);
        else Module.SendEvent(new AnalyticsEvent { Name = name, Categories = ["Global"], Payload = payload });
    }

    public string PathOf(string file) => Path.Combine(Home.Data, file);

    /// <summary>Plays until the events of the start have been sent, and forgets them.</summary>
    public void Settle()
    {
        Run(seconds: 25);
        Batches.Clear();
        Arrived.Clear();
    }

    public void GoAway(double seconds)
    {
        Headless.Game.Lifecycle.SetPaused(true);
        Headless.Game.Lifecycle.ComeBack(TimeSpan.FromSeconds(seconds));
    }

    /// <param name="prepare">Called before the pipelines start again: the place to spoil their files.</param>
    public void KillAndRestart(Action<ReportingGame>? prepare = null, double afterSeconds = 0)
    {
        Kill(TimeSpan.FromSeconds(afterSeconds));
        Start(prepare);
    }

    void Start(Action<ReportingGame>? prepare)
    {
        Open(setup => setup with { AppVersion = AppVersion });
        Headless.FrameTime = TimeSpan.FromSeconds(0.1);
        prepare?.Invoke(this);
        SDKCore.InitSceneObject();
        SDKCore.Stats.Init();
        Core.Init();
        SDKCore.GameServer.Init();
        Module.Init();
    }

    void Hear(ServerRequest request)
    {
        if (request.Path != "/api/v4/events/log") return;
        Batches.Add((request.Text, Headless.Game.Clock.SinceStart.TotalSeconds));
        if (ServerTrouble() is { } trouble) Server.Disturb(request.Path, trouble);
        else if (Server.Players.All.Any(player => request.Text.Contains($"\"{player.Token}\""))) Arrived.AddRange(EventsIn(request.Text));
    }
}
