using Engine;
using Newtonsoft.Json;

namespace Blackjack;

/// <summary>A table as the configuration describes it.</summary>
[JsonConverter(typeof(TableConfigConverter))]
public abstract class TableConfig
{
    public const string TypeRegular = "regular";
    public const string TypeDailyChallenge = "daily_challenge";

    const int MostDecks = 100;

    [JsonProperty("table_id")]
    public string TableId { get; set; } = "";

    /// <summary>The scene in which the table stands.</summary>
    [JsonProperty("environment_id")]
    public string EnvironmentId { get; set; } = "";

    [JsonProperty("unlock_level")]
    public int UnlockLevel { get; set; }

    [JsonProperty("number_of_decks")]
    public int NumberOfDecks { get; set; }

    [JsonProperty("hints_available")]
    public bool HintsAvailable { get; set; }

    [JsonProperty("insurance_available")]
    public bool InsuranceAvailable { get; set; }

    [JsonProperty("type")]
    public abstract string Type { get; }

    /// <summary>Its numbers are such that the game can go on with them. Without decks the cards are drawn by chance.</summary>
    [JsonIgnore]
    public virtual bool MakesSense => NumberOfDecks is >= 0 and <= MostDecks;

    [JsonIgnore]
    public string LocalizedName => RunningGame.Current.Translations.Get("Text/" + TableId);
}
