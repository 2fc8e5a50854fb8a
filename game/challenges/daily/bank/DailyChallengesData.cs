using System.Globalization;
using Newtonsoft.Json;

namespace Blackjack.DailyChallenges;

/// <summary>A bank of challenges, and the map that gives each date one of them.</summary>
public sealed class DailyChallengesData
{
    public const string DATE_FORMAT = "dd-MM-yyyy";
    public const string MapKey = "daily_challenge_map";
    public const string DaysKey = "daily_challenge_days";

    /// <summary>The packaged file that holds the values of the two keys until a server sends others.</summary>
    public const string FileName = "DailyChallengesBank";

    [JsonProperty(MapKey, NullValueHandling = NullValueHandling.Ignore)]
    public List<DailyChallengeMap> Map { get; set; } = [];

    [JsonProperty(DaysKey, NullValueHandling = NullValueHandling.Ignore)]
    public List<DailyChallengeDayData> Days { get; set; } = [];

    public static string KeyOf(DateTime day) => day.ToString(DATE_FORMAT, CultureInfo.InvariantCulture);

    public static DateTime? DateOf(string? key) =>
        DateTime.TryParseExact(key, DATE_FORMAT, CultureInfo.InvariantCulture, DateTimeStyles.None, out var day) ? day : null;
}
