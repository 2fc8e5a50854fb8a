using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>The sample event, for testers who have asked for it: its goals hold chests, and each chest one card of its album.</summary>
sealed class LiveEvents
{
    readonly Lazy<JObject> sample = new(() => Published.Json<JObject>("liveops/event.json"));
    readonly TokenSigner<Chest> chests = new();

    /// <param name="visitor">Who asks.</param>
    /// <param name="justOpened">The chests whose cards count as new.</param>
    public JObject[] For(Visitor visitor, IReadOnlyCollection<int>? justOpened = null)
    {
        if (visitor.SamplesAsked.EventsSince is not { } since) return [];
        var current = new JObject(sample.Value);
        foreach (var moment in current.Descendants().OfType<JProperty>().Where(member => member.Name is "start_at" or "end_at").ToList())
        {
            moment.Value = since.ToUnixTimeSeconds() + (long)moment.Value;
        }

        var cards = current.SelectTokens("..cards[*]").ToList();
        foreach (var (number, chest) in current.SelectTokens("..rewards[?(@.item_type == 'gacha_box')]").ToList().Index())
        {
            chest["payload"] = new JObject { ["chest_jwt"] = chests.Sign(new Chest(visitor.InstallId, number)) };
            var card = cards[number % cards.Count];
            if (visitor.SamplesAsked.OpenedChests.Contains(number)) card["quantity"] = (int)card["quantity"]! + 1;
            if (justOpened?.Contains(number) == true) card["new"] = (int)card["new"]! + 1;
        }

        return [current];
    }

    /// <summary>All or none. A game that never saw the answer asks again, and is told the same.</summary>
    public ServerAnswer Open(Visitor visitor, JArray asked)
    {
        var numbers = new HashSet<int>();
        foreach (var entry in asked)
        {
            if (chests.Read((string?)entry.SelectToken("chest_jwt")) is not { } chest || chest.InstallId != visitor.InstallId)
            {
                return ServerAnswer.Refusal(0, "This chest was not given to this player");
            }

            numbers.Add(chest.Number);
        }

        visitor.SamplesAsked.OpenedChests.UnionWith(numbers);
        return ServerAnswer.Json(new { events = For(visitor, numbers) });
    }

    sealed record Chest([property: JsonProperty("sub")] string InstallId, [property: JsonProperty("number")] int Number);
}
