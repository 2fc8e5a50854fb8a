using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>Routes each request to the handler for its path. A malformed request never reaches a handler.</summary>
sealed class Endpoints(Players players)
{
    public const long TokenIsEmpty = 2000;
    public const long InvalidToken = 2020;

    readonly Dictionary<string, Func<ServerRequest, ServerAnswer>> all = [];

    public void Get(string path, Func<ServerAnswer> answer) => all["GET " + path] = _ => answer();

    public void Post(string path, Func<ServerRequest, JObject, ServerAnswer> answer) =>
        all["POST " + path] = request => answer(request, JObject.Parse(request.Text));

    /// <summary>Adds an endpoint that requires the player's token from an init call.</summary>
    public void PostAsPlayer(string path, Func<ServerRequest, JObject, Player, ServerAnswer> answer) => Post(path, (request, body) =>
    {
        var token = (string?)body["token"];
        if (string.IsNullOrEmpty(token)) return ServerAnswer.Refusal(TokenIsEmpty, "The token is empty");
        return players.WithToken(token) is { } player
            ? answer(request, body, player)
            : ServerAnswer.Refusal(InvalidToken, "Nobody has this token");
    });

    public ServerAnswer Answer(ServerRequest request)
    {
        if (!all.TryGetValue($"{request.Verb} {request.Path}", out var answer)) return ServerAnswer.Empty(404);
        try
        {
            return answer(request);
        }
        catch (Exception error) when (error is JsonException or ArgumentException or FormatException or OverflowException)
        {
            return ServerAnswer.Json(new { code = 0, message = error.Message }, 400);
        }
        catch (Exception error)
        {
            // A full disk, for instance. The next request may fare better.
            return ServerAnswer.Json(new { code = 0, message = error.Message }, 500);
        }
    }
}
