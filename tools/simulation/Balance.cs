using System.Globalization;
using Backend;
using Blackjack;
using Engine;
using Newtonsoft.Json.Linq;

/// <summary>
/// Follows new players through half a year, to see whether the stakes, rewards and levels of the configuration keep them at
/// the table. Nobody buys chips. They come from levels, quests and the daily challenge, and from a video for whoever has none left.
/// </summary>
public static class Balance
{
    const int RoundsADay = 150;
    const int RoundsAnHour = 300;
    const int Days = 180;
    const int Players = 40;

    /// <summary>What the quests of one day pay; every day has the same tiers.</summary>
    static readonly long[] QuestRewards =
        [.. JObject.Parse(new LocalServer().Quests.AllocationOf(new(2027, 1, 1))).SelectTokens("$..quantity").Select(chips => (long)chips)];

    public static void Print(string resources)
    {
        Console.WriteLine("| Player | Still playing after an hour | Second table | Third | Fourth | Fifth | Out of chips | Chips after a month |");
        Console.WriteLine("|---|---|---|---|---|---|---|---|");
        foreach (var habits in Habits.All)
        {
            var lives = Enumerable.Range(1, Players).AsParallel().Select(seed => Live(resources, habits, seed)).ToList();
            var stillPlaying = (double)lives.Count(life => life.FirstTimeOut > RoundsAnHour) / Players;
            var timesOutAWeek = lives.Average(life => life.TimesOut) / Days * 7;
            Console.WriteLine(string.Create(
                CultureInfo.InvariantCulture,
                $"| {habits.Name} | {stillPlaying:P0} | round {Median(life => life.TableOpenedIn(1))} | {Day(2)} | {Day(3)} | {Day(4)} " +
                $"| {timesOutAWeek:F1} times a week | {Median(life => life.CreditAfterAMonth):N0} |"));

            string Day(int table) =>
                Median(life => life.TableOpenedIn(table)) is var round and < int.MaxValue ? $"day {round / RoundsADay}" : "later";
            long Median(Func<Life, long> value) => lives.Select(value).Order().ElementAt(Players / 2);
        }
    }

    static Life Live(string resources, Habits habits, int seed)
    {
        using var table = new SimulatedTable(resources, seed);
        table.Player.Mistakes = habits.Mistakes;
        var tables = BlackjackConfig.TableConfigs!;
        var life = new Life();
        for (var round = 0; round < Days * RoundsADay; round++)
        {
            var profile = table.Profile;
            if (profile.UnclaimedReward > 0) profile.AddReward(WithVideo(profile.UnclaimedReward, habits) - profile.UnclaimedReward);
            profile.ClaimRewardEntirely();
            if (round % RoundsADay == RoundsADay - 1) profile.AddCredit(ExtrasOfADay(profile.Level, habits));
            if (profile.Credit < tables[0].MinDenomination)
            {
                life.TimesOut++;
                life.FirstTimeOut = Math.Min(life.FirstTimeOut, round);
                profile.AddCredit(BlackjackConfig.AmountOfCoinsPerVideo);
            }

            var open = tables.Count(config => config.UnlockLevel <= profile.Level);
            while (life.TablesOpened.Count < open) life.TablesOpened.Add(round);
            if (round == 30 * RoundsADay) life.CreditAfterAMonth = profile.Credit;

            // Most people go where they can afford a few dozen rounds.
            var best = tables.Take(open).LastOrDefault(config => profile.Credit >= 40 * config.MinDenomination) ?? tables[0];
            if (table.Host.TableConfig?.TableId != best.TableId) table.SitDownAt(best);
            table.PlayRound(habits.Bet(profile.Credit, best));
        }

        return life;
    }

    static long ExtrasOfADay(int level, Habits habits)
    {
        var challenge = BlackjackConfig.DailyChallengeConfig;
        var quests = level >= BlackjackConfig.QuestManagerConfig.UnlockingLevel ? QuestRewards.Where(_ => Happens(habits.Diligence)).Sum() : 0;
        var wins = level >= challenge.DailyChallengeTableConfig!.UnlockLevel && Happens(habits.Diligence);
        return quests + (wins ? WithVideo(challenge.DcReward, habits) : 0);
    }

    static long WithVideo(long reward, Habits habits) => Happens(habits.Videos) ? 2 * reward : reward;

    static bool Happens(double likelihood) => RunningGame.Current.Chance.Between(0f, 1f) < likelihood;

    /// <param name="Name">What the table calls such a player.</param>
    /// <param name="Mistakes">The share of decisions that are made at random.</param>
    /// <param name="PartOfCredit">The share of their chips that such a player bets.</param>
    /// <param name="Diligence">The share of all quests and daily challenges that such a player completes.</param>
    /// <param name="Videos">The share of level and challenge rewards that such a player doubles with a video.</param>
    sealed record Habits(string Name, double Mistakes, double PartOfCredit, double Diligence, double Videos)
    {
        public static readonly Habits[] All =
            [new("careless", 0.3, 0.25, 0.4, 0.5), new("average", 0.1, 0.05, 0.7, 0.5), new("strict", 0, 0.02, 1, 1)];

        /// <summary>As many of the table's smallest chips as come to the usual part of the credit.</summary>
        public long Bet(long credit, RegularGameTableConfig table)
        {
            var chips = (long)(credit * PartOfCredit) / table.MinDenomination;
            return Math.Clamp(chips * table.MinDenomination, table.MinDenomination, 5 * table.MaxDenomination);
        }
    }

    sealed class Life
    {
        public int TimesOut { get; set; }

        public int FirstTimeOut { get; set; } = int.MaxValue;

        public long CreditAfterAMonth { get; set; }

        /// <summary>The round in which each table opened.</summary>
        public List<int> TablesOpened { get; } = [];

        public int TableOpenedIn(int table) => table < TablesOpened.Count ? TablesOpened[table] : int.MaxValue;
    }
}
