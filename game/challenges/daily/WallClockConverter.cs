using System.Globalization;
using Newtonsoft.Json;

namespace Blackjack.DailyChallenges;

/// <summary>Saves a time without its zone, so that the 5th of March stays the 5th wherever the player travels.</summary>
sealed class WallClockConverter : JsonConverter<DateTime>
{
    const int LengthWithoutZone = 19;

    public override void WriteJson(JsonWriter writer, DateTime value, JsonSerializer serializer) =>
        writer.WriteValue(value.ToString("s", CultureInfo.InvariantCulture));

    public override DateTime ReadJson(JsonReader reader, Type objectType, DateTime existingValue, bool hasExistingValue, JsonSerializer serializer) =>
        reader.Value is string { Length: >= LengthWithoutZone } text
        && DateTime.TryParseExact(text.AsSpan(0, LengthWithoutZone), "s", CultureInfo.InvariantCulture, DateTimeStyles.None, out var time)
            ? time
            : throw new JsonSerializationException($"\"{reader.Value}\" is not a date like 2025-03-05T00:00:00.");
}
