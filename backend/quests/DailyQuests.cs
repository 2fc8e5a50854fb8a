/*
 * Builds the "missions" config for the current local day from the published tiers. The config gets
 * a callback rather than a fixed text, so the day is worked out whenever the callback runs. The
 * same date and tiers give the same quests and ids.
 */
using System.Globalization;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>
/// Hands out quests from midnight to midnight: each day takes the next few of every tier in "published/quests.json". They follow
/// from the date alone, so nothing has to be kept.
/// </summary>
public sealed class DailyQuests
{
    readonly Tier[] tiers = Published.Json<Tier[]>("quests.json");
    readonly TimeProvider time;

    internal DailyQuests(Configs configs, TimeProvider time)
    {
        this.time = time;
        configs.PublishChanging("missions", () => AllocationOf(DateOnly.FromDateTime(time.GetLocalNow().DateTime)));
    }

    public string AllocationOf(DateOnly day) => new JObject
    {
        ["starts_at"] = StartOf(day),
        ["ends_at"] = StartOf(day.AddDays(1)),
        ["missions"] = new JArray(tiers.SelectMany(tier => Enumerable.Range(0, tier.PerDay).Select(place => Mission(tier, day, place)))),
    }.ToString(Formatting.None);

    static JObject Mission(Tier tier, DateOnly day, int place)
    {
        // Each day moves on by PerDay and wraps around. With 5 quests and 2 per day, day number 11
        // gives 22 % 5 = 2 and then 3, and day 12 gives 4 and then 0.
        var quest = tier.Quests[((day.DayNumber * tier.PerDay) + place) % tier.Quests.Length];
        // Copies the quest, so the additions below do not alter the shared tiers.
        return new(quest)
        {
            ["tier"] = tier.Number,
            ["uuid"] = string.Create(CultureInfo.InvariantCulture, $"{day:yyyy-MM-dd}-{tier.Number}-{place + 1}"),
            ["rewards"] = new JArray(new JObject { ["reward_type"] = "coins", ["quantity"] = tier.Coins }),
            ["tier_parameters"] = quest["tier_parameters"] ?? new JObject(),
        };
    }

    long StartOf(DateOnly day)
    {
        var midnight = day.ToDateTime(TimeOnly.MinValue);
        // The offset is looked up for each midnight separately, so a day on which the clocks
        // change comes out shorter or longer than 24 hours.
        return new DateTimeOffset(midnight, time.LocalTimeZone.GetUtcOffset(midnight)).ToUnixTimeSeconds();
    }

    sealed record Tier([JsonProperty("tier")] int Number, [JsonProperty("per_day")] int PerDay, long Coins, JObject[] Quests);
}
