/*
 * Writes and reads optional strings and loosely typed values in a compact binary form. Each value
 * follows a marker, a bool for strings or a ByteType for objects, which tells the reader what
 * comes next. Writer and reader must therefore change together.
 */
using System.Globalization;

namespace KestRune.Analytics;

/// <summary>How earlier versions of the game wrote texts that may be missing, and values of any type, into the queue.</summary>
public static class BinaryExtensions
{
    public enum ByteType : byte
    {
        /// <summary>
        /// The tags are stored as numbers counted from 0, so Int is 1 and Bool is 8. Reordering or
        /// inserting members would make records already on disk read wrongly; new ones belong at
        /// the end.
        /// </summary>
        Null,
        Int,
        Float,
        Double,
        Decimal,
        String,
        Long,
        Byte,
        Bool,
    }

    public static void WriteNullableString(this BinaryWriter writer, string? text)
    {
        // The flag keeps null apart from an empty string: null is the flag alone.
        writer.Write(text != null);
        if (text != null) writer.Write(text);
    }

    public static string? ReadNullableString(this BinaryReader reader) => reader.ReadBoolean() ? reader.ReadString() : null;

    /// <summary>A value of a type that has no tag of its own comes back as text.</summary>
    public static void WriteObject(this BinaryWriter writer, object? value)
    {
        switch (value)
        {
            case null: Tagged(ByteType.Null); break;
            case int number: Tagged(ByteType.Int).Write(number); break;
            case float number: Tagged(ByteType.Float).Write(number); break;
            case double number: Tagged(ByteType.Double).Write(number); break;
            case decimal number: Tagged(ByteType.Decimal).Write(number); break;
            case long number: Tagged(ByteType.Long).Write(number); break;
            case byte number: Tagged(ByteType.Byte).Write(number); break;
            case bool flag: Tagged(ByteType.Bool).Write(flag); break;
            // Strings land here as well. A uint 7 is written as "7" and is read back as a string;
            // the invariant culture keeps such text the same on every device.
            default: Tagged(ByteType.String).Write(Convert.ToString(value, CultureInfo.InvariantCulture) ?? ""); break;
        }

        BinaryWriter Tagged(ByteType type)
        {
            // The tag must precede the value. Returning the writer lets each case pick the Write
            // overload of its own type, whose width ReadObject expects.
            writer.Write((byte)type);
            return writer;
        }
    }

    /// <summary>
    /// String has no arm of its own and falls to the last one, as does a byte that matches no tag.
    /// </summary>
    public static object? ReadObject(this BinaryReader reader) => (ByteType)reader.ReadByte() switch
    {
        ByteType.Null => null,
        ByteType.Int => reader.ReadInt32(),
        ByteType.Float => reader.ReadSingle(),
        ByteType.Double => reader.ReadDouble(),
        ByteType.Decimal => reader.ReadDecimal(),
        ByteType.Long => reader.ReadInt64(),
        ByteType.Byte => reader.ReadByte(),
        ByteType.Bool => reader.ReadBoolean(),
        _ => reader.ReadString(),
    };
}
