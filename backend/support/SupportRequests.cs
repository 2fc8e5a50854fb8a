/*
 * Takes support requests over HTTP and keeps them in a list, backed by a file when a name is
 * given. The constructor loads the earlier requests before it registers Take, which checks each
 * new one and answers with its number. Without a file the list lasts only as long as this object.
 */
using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>Keeps the players' requests for support. None is ever dropped: when there is no more room, new ones are refused.</summary>
public sealed class SupportRequests
{
    const int MostRequests = 500;
    const int LongestRequest = 32 * 1024;

    readonly KeptFile<SupportRequest>? file;
    readonly TimeProvider time;
    List<SupportRequest> all;

    internal SupportRequests(Endpoints endpoints, string? file, TimeProvider time, Action<string>? warn)
    {
        this.file = file == null ? null : new(file, static request => request is { Key: not null, Message: not null }, warn);
        this.time = time;
        all = this.file?.Read() ?? [];
        endpoints.Post("/api/support/requests", Take);
    }

    public IReadOnlyList<SupportRequest> All => all;

    ServerAnswer Take(ServerRequest request, JObject body)
    {
        if (request.Body.Length > LongestRequest) return ServerAnswer.Empty(413);
        var (key, message) = ((string?)body["key"], (string?)body["message"]);
        if (string.IsNullOrEmpty(key) || string.IsNullOrWhiteSpace(message)) return ServerAnswer.Refusal(0, "A request needs a key and a message");
        // Looked up before the room is checked, so a repeated request still gets its first number
        // when the list is full. The same key with another message counts as new.
        if (all.Find(known => known.Key == key && known.Message == message) is { } again) return ServerAnswer.Json(new { number = again.Number });
        if (all.Count >= MostRequests) return ServerAnswer.Empty(507);

        var fields = body["custom_fields"]?.ToObject<Dictionary<long, string>>() ?? [];
        var taken = new SupportRequest(all.Count + 1, time.GetUtcNow(), key, message, (string?)body["email"], (string?)body["name"], fields);

        // A request counts as kept only once it has been saved.
        List<SupportRequest> changed = [.. all, taken];
        // If writing throws, the old list stays in place and the number is not used up.
        file?.Write(changed);
        all = changed;
        return ServerAnswer.Json(new { number = taken.Number });
    }
}
