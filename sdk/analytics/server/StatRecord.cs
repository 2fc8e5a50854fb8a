/*
 * Turns events into the bytes of a queue record and back. Write puts a version byte before the
 * event's JSON text, and both readers take that byte first. ReadOfModule skips it and reads JSON
 * in any case, while ReadOfCore lets it choose between an empty event, JSON and single fields.
 */
namespace KestRune.Analytics;

/// <summary>An event in a queue's file: one byte for the version of its layout, then the content.</summary>
public static class StatRecord
{
    /// <summary>From this version on the core's records are JSON.</summary>
    public const byte CoreVersion = 7;

    public const byte ModuleVersion = 1;

    /// <summary>
    /// Throws when the event's JSON cannot be made. The stream comes back positioned at its end,
    /// and the writer is left undisposed because disposing it would close the stream.
    /// </summary>
    public static MemoryStream Write(Stat stat, byte version)
    {
        var record = new MemoryStream();
        var writer = new BinaryWriter(record);
        writer.Write(version);
        writer.Write(stat.Json);
        return record;
    }

    /// <summary>The module's records have always been JSON.</summary>
    public static Stat ReadOfModule(BinaryReader reader)
    {
        reader.ReadByte();
        return Stat.FromJson(reader.ReadString());
    }

    public static Stat ReadOfCore(BinaryReader reader) => reader.ReadByte() switch
    {
        0 => new Stat(),
        >= CoreVersion => Stat.FromJson(reader.ReadString()),
        var version => ReadFields(reader, version),
    };

    /// <summary>
    /// The initializers run in the order written, which is the order of the bytes, so they must not
    /// be rearranged. A field newer than the record takes no bytes: version 3 ends after
    /// SessionNumber, and Id stays 0.
    /// </summary>
    static Stat ReadFields(BinaryReader reader, byte version) => new()
    {
        Type = reader.ReadByte(),
        Name = reader.ReadString(),
        AppVersion = reader.ReadString(),
        Payload = ReadPayload(reader, version),
        CreatedAt = reader.ReadString(),
        Offline = version >= 2 && reader.ReadBoolean(),
        SessionNumber = version >= 3 ? reader.ReadInt32() : 0,
        GameType = version >= 4 ? reader.ReadNullableString() : null,
        ScreenName = version >= 4 ? reader.ReadNullableString() : null,
        ArgumentType = version >= 4 ? reader.ReadNullableString() : null,
        ArgumentValue = version >= 4 ? reader.ReadNullableString() : null,
        Subgame = version >= 4 ? reader.ReadNullableString() : null,
        Id = version >= 5 ? reader.ReadInt32() : 0,
    };

    /// <summary>
    /// A count of zero or less gives null. The key is read before its value, and a repeated key
    /// keeps the last one.
    /// </summary>
    static Dictionary<string, object?>? ReadPayload(BinaryReader reader, byte version)
    {
        var count = reader.ReadInt32();
        if (count <= 0) return null;
        var payload = new Dictionary<string, object?>();
        for (var i = 0; i < count; i++) payload[reader.ReadString()] = version >= 6 ? reader.ReadObject() : reader.ReadString();
        return payload;
    }
}
