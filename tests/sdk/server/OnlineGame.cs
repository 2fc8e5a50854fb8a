using Engine;
using KestRune;
using Newtonsoft.Json.Linq;

namespace Tests.Sdk.Server;

/// <summary>An empty game that keeps what its game server was asked.</summary>
sealed class OnlineGame : ServedGame
{
    readonly string[] arguments;

    public OnlineGame(params string[] arguments)
    {
        this.arguments = arguments;
        Server.Received += request =>
        {
            if (request.Path is "/api/v1/age_regulated" or "/api/push_tokens/submit") return;
            Requests.Add(new(request.Path["/api/v4".Length..], request.Text, Seconds));
        };
        Start();
    }

    /// <summary>What the server was asked, in order; without age gate and push token, which every start brings.</summary>
    public List<Request> Requests { get; } = [];

    public IReadOnlyList<Request> InitCalls => [.. Requests.Where(request => request.Endpoint.EndsWith("init", StringComparison.Ordinal))];

    public RunningGame Running => Headless.Game;

    double Seconds => Running.Clock.SinceStart.TotalSeconds;

    /// <summary>Kills the game, and starts it again with what had reached the disk.</summary>
    public void KillAndRestart()
    {
        Kill();
        Start();
    }

    void Start()
    {
        Open(setup => setup with { Arguments = arguments });

        // News of where the player came from would start a second init call.
        Platform.Adjust.Network.Value = "";
    }

    public sealed record Request(string Endpoint, string Text, double Seconds)
    {
        public string? this[string member] => JSON.Deserialize<JObject>(Text)?.SelectToken(member)?.ToString();
    }
}
