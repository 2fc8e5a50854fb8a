/*
 * Keeps one registration per install in a list, oldest submission first, and mirrors it to a file
 * when one is given. Without a file the list starts empty and lives in memory only.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>Keeps each install's latest push token, and whether it allows push messages.</summary>
public sealed class PushTokens
{
    const int MostInstalls = 200;
    const int LongestText = 4096;

    readonly KeptFile<Registration>? file;
    List<Registration> all;

    internal PushTokens(Endpoints endpoints, string? file, Action<string>? warn)
    {
        this.file = file == null ? null : new(file, static _ => true, warn);
        all = this.file?.Read() ?? [];
        endpoints.Post("/api/push_tokens/submit", Submit);
    }

    public IReadOnlyList<Registration> All => all;

    ServerAnswer Submit(ServerRequest request, JObject body)
    {
        if (request.Body.Length > LongestText) return ServerAnswer.Empty(413);
        var told = body.ToObject<Registration>()!;
        // Records compare by value, so a repeat with nothing changed causes no write and keeps its
        // place in the list.
        if (all.Contains(told)) return ServerAnswer.Json(new { });
        // The install's old entry is dropped, at most 199 others are kept and the new one goes
        // last, so the total stays within 200 and the oldest falls out.
        List<Registration> changed = [.. all.Where(known => known.InstallId != told.InstallId).TakeLast(MostInstalls - 1), told];
        // Writing comes first, so if it throws, the list in memory is left as it was.
        file?.Write(changed);
        all = changed;
        return ServerAnswer.Json(new { });
    }

    public sealed record Registration(
        [property: JsonProperty("install_id", Required = Required.Always)] string InstallId,
        [property: JsonProperty("push_token")] string? PushToken,
        [property: JsonProperty("permission_level", Required = Required.Always)] string PermissionLevel);
}
