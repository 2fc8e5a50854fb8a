using System.Text;
using Engine;
using KestRune.GameServer;
using KestRune.Network;

namespace KestRune.Analytics;

/// <summary>The request that brings a batch of events to the game server.</summary>
sealed class EventsLogRequest
{
    const int Room = 524_288;

    StringBuilder? requestBuilder;

    /// <summary>Fails unless the server has taken the whole batch.</summary>
    public static async Task Post(Func<IHttpClient?> findClient, string body)
    {
        // Both pipelines start just before the game server does, and may already have something to send.
        if (findClient() == null) await RunningGame.Current.Clock.NextFrame();
        var client = findClient();
        var path = $"/api/v{SDKCore.GameServer.ApiLevel}/events/log";
        var response = client == null
            ? null
            : await client.SendAsync<GameServerEmptyResponse, GameServerErrorResponse>(path, HttpMethod.Post, body, signed: false);
        if (response?.HttpStatusCode != 200) throw new IOException("Failed to send events to server");
    }

    public string BuildRequest(string token, List<Stat> events) =>
        (requestBuilder ??= new StringBuilder(Room)).Clear()
            .Append("{ \"wifi\" : ")
            .Append(RunningGame.Current.Device.Network == NetworkReach.Carrier ? "false" : "true")
            .Append(", \"token\" : \"")
            .Append(token)
            .Append("\", \"events\" : [")
            .AppendJoin(", ", events.Select(static stat => stat.Json))
            .Append("] }")
            .ToString();
}
