/*
 * Turns a JSON record into the TableConfig subclass that its "type" names, then fills it and lets
 * it check its own numbers. A null stays null, while an unknown type or a table that fails
 * MakesSense throws, so a bad record stops the reading.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Blackjack;

/// <summary>Makes the kind of table that a record's "type" names.</summary>
sealed class TableConfigConverter : JsonConverter
{
    public override bool CanWrite => false;

    public override bool CanConvert(Type objectType) => typeof(TableConfig).IsAssignableFrom(objectType);

    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
    {
        if (reader.TokenType == JsonToken.Null) return null;

        var record = JObject.Load(reader);
        TableConfig table = (string?)record["type"] switch
        {
            TableConfig.TypeRegular => new RegularGameTableConfig(),
            TableConfig.TypeDailyChallenge => new DailyChallengeTableConfig(),
            var other => throw new JsonSerializationException($"A table has the type \"{other}\"; it must be regular or daily_challenge."),
        };
        // Load has used up the original reader, so the fields are read again from the record.
        // Populate fills the existing object; Deserialize would come back to this converter
        // without end.
        using var fields = record.CreateReader();
        serializer.Populate(fields, table);
        return table.MakesSense ? table : throw new JsonSerializationException($"Nobody could play at the table \"{table.TableId}\".");
    }

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer) => throw new NotSupportedException();
}
