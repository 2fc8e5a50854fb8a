using Backend;
using Engine;
using KestRune;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Tests.Files;

namespace Tests.Sdk.Server;

/// <summary>A game and its server in one process and on one clock. The game can be killed; the server goes on.</summary>
sealed class OnlineGame : IDisposable
{
    readonly GameHome home = new();
    readonly string[] arguments;
    HeadlessGame game;

    public OnlineGame(params string[] arguments)
    {
        this.arguments = arguments;
        Server.Received += request =>
        {
            if (request.Path is "/api/v1/age_regulated" or "/api/push_tokens/submit") return;
            Requests.Add(new(request.Path["/api/v4".Length..], request.Text, Seconds));
        };
        game = Start();
    }

    public LocalServer Server { get; } = new(time: new GameTimeProvider());

    /// <summary>What the server was asked, in order; without age gate and push token, which every start brings.</summary>
    public List<Request> Requests { get; } = [];

    public IReadOnlyList<Request> InitCalls => [.. Requests.Where(request => request.Endpoint.EndsWith("init", StringComparison.Ordinal))];

    public RunningGame Running => game.Game;

    public IReadOnlyList<JournalLine> Lines => game.Lines;

    double Seconds => Running.Clock.SinceStart.TotalSeconds;

    public void Run(double seconds) => game.Run(seconds);

    public void Play(string steps) => game.Play(steps);

    public T ResultOf<T>(Task<T> task) => game.ResultOf(task);

    /// <summary>Ends the game without a word, and starts it again with what had reached the disk.</summary>
    public void KillAndRestart()
    {
        home.Kill(game);
        game = Start();
    }

    public void Dispose()
    {
        game.Dispose();
        home.Dispose();
    }

    HeadlessGame Start()
    {
        var started = HeadlessGame.Start(setup => home.Around(setup) with
        {
            Arguments = arguments,
            WebHandler = new ServerInProcess(Server),
        });

        // News of where the player came from would start a second init call.
        Platform.Adjust.Network.Value = "";
        return started;
    }

    public sealed record Request(string Endpoint, string Text, double Seconds)
    {
        static readonly JsonSerializerSettings AsWritten = new() { DateParseHandling = DateParseHandling.None };

        public string? this[string member] => JsonConvert.DeserializeObject<JObject>(Text, AsWritten)?.SelectToken(member)?.ToString();
    }
}
