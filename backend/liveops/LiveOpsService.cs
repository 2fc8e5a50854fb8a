using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>Hears what games say about their players, and answers with what is on offer for each.</summary>
public sealed class LiveOpsService
{
    readonly Players players;

    internal LiveOpsService(Endpoints endpoints, Players players, IntentSigner intents)
    {
        this.players = players;
        Catalogs = new Catalogs(intents);
        Post(endpoints, "/api/v2/init", (visitor, _) => new { catalog = CatalogFor(visitor), events = new JArray(), debug = (object?)null });
        Post(endpoints, "/api/v1/catalog", (visitor, _) => new { catalog = CatalogFor(visitor) });
        Post(endpoints, "/api/v1/campaigns", Campaigns);
    }

    public Audience Audience { get; } = new();

    public Catalogs Catalogs { get; }

    static object Campaigns(Visitor visitor, JObject body)
    {
        foreach (var trigger in body["triggers"] as JArray ?? []) visitor.Note(trigger);
        return new { creatives = new JArray() };
    }

    /// <summary>An endpoint for the envelope that all live-ops calls share.</summary>
    void Post(Endpoints endpoints, string path, Func<Visitor, JObject, object> answer) => endpoints.Post(path, (_, body) =>
        Audience.Hear(body) is { } visitor ? ServerAnswer.Json(answer(visitor, body)) : ServerAnswer.Refusal(0, "A call needs an install_id"));

    // The first call may come before the game server has heard of the player.
    JObject? CatalogFor(Visitor visitor) =>
        Catalogs.For(visitor, players.All.FirstOrDefault(player => player.InstallId == visitor.InstallId)?.Purchases ?? new());
}
