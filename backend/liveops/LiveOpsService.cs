using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>Hears what games say about their players, and answers with what is on offer for each.</summary>
public sealed class LiveOpsService
{
    readonly Endpoints endpoints;
    readonly Players players;
    readonly LiveEvents events = new();

    internal LiveOpsService(Endpoints endpoints, Players players, IntentSigner intents, TimeProvider time)
    {
        this.endpoints = endpoints;
        this.players = players;
        Catalogs = new Catalogs(intents);
        Bundles = new BundleHost(endpoints);
        Samples = new Samples(Bundles, Catalogs, time);
        Post("/api/v2/init", (caller, _) => new { catalog = CatalogFor(caller), events = events.For(caller.Visitor), debug = (object?)null });
        Post("/api/v1/catalog", (caller, _) => new { catalog = CatalogFor(caller) });
        Post("/api/v1/campaigns", Campaigns);
        Post("/api/v1/piggy_banks/current", (caller, _) => new { piggy_bank = Samples.PiggyBank(caller) });
        Post("/api/v2/events/current", (caller, _) => new { events = events.For(caller.Visitor) });
        Post("/api/v2/events/open_chests", (caller, body) => events.Open(caller.Visitor, body["chests"] as JArray ?? []));
    }

    public Audience Audience { get; } = new();

    public Catalogs Catalogs { get; }

    public BundleHost Bundles { get; }

    public Samples Samples { get; }

    object Campaigns(Caller caller, JObject body)
    {
        var triggers = body["triggers"] as JArray ?? [];
        foreach (var trigger in triggers) caller.Visitor.Note(trigger);
        return Samples.Campaigns(caller, triggers);
    }

    /// <summary>Adds an endpoint that takes the common live-ops envelope. A result that is no ServerAnswer is sent as JSON.</summary>
    void Post(string path, Func<Caller, JObject, object> answer) => endpoints.Post(path, (request, body) =>
    {
        if (Audience.Hear(body) is not { } visitor) return ServerAnswer.Refusal(0, "A call needs an install_id");

        // The first call may come before the game server has heard of the player.
        var purchases = players.All.FirstOrDefault(player => player.InstallId == visitor.InstallId)?.Purchases ?? new();
        var content = answer(new Caller(visitor, purchases, request.Address.GetLeftPart(UriPartial.Authority)), body);
        return content as ServerAnswer ?? ServerAnswer.Json(content);
    });

    JObject? CatalogFor(Caller caller) => Catalogs.For(caller.Visitor, caller.Purchases);
}
