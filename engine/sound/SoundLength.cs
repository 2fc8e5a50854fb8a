/*
 * Works out a length in seconds from a few numbers in the file, without decoding the sound. The
 * first four bytes choose the way: WAV divides the bytes of sound by bytes per second, Ogg divides
 * the sample position of its last page by the sample rate in its header. Other formats, or files
 * without these parts, throw InvalidDataException.
 */
using System.Buffers.Binary;
using System.Text;

namespace Engine;

/// <summary>Reads how long a sound lasts from its file, so that its end is known without a device that plays it.</summary>
static class SoundLength
{
    /// <summary>No page of an Ogg file is longer, so the last one begins within this many bytes of the end.</summary>
    const int LongestPage = 65307;

    public static double Of(string file)
    {
        using var stream = File.OpenRead(file);
        using var reader = new BinaryReader(stream);
        return Text(reader) switch
        {
            "RIFF" => OfWave(reader),
            "OggS" => OfOgg(reader),
            _ => throw new InvalidDataException("only WAV and Ogg Vorbis files can be played."),
        };
    }

    static double OfWave(BinaryReader reader)
    {
        var bytesPerSecond = 0;
        reader.BaseStream.Position = 12;
        while (reader.BaseStream.Position + 8 <= reader.BaseStream.Length)
        {
            var kind = Text(reader);
            var length = reader.ReadUInt32();
            // Chunks are padded to an even length: one of 5 bytes takes 6, and without the extra
            // byte the next name would be misread.
            var next = reader.BaseStream.Position + length + (length % 2);
            if (kind == "data" && bytesPerSecond > 0) return (double)length / bytesPerSecond;
            if (kind == "fmt ")
            {
                // Skips format, channels and sample rate (2 + 2 + 4 bytes) to reach the bytes per
                // second.
                reader.BaseStream.Position += 8;
                bytesPerSecond = reader.ReadInt32();
            }

            reader.BaseStream.Position = next;
        }

        throw new InvalidDataException("it holds no sound.");
    }

    static double OfOgg(BinaryReader reader)
    {
        var stream = reader.BaseStream;
        stream.Position = 0;
        var start = reader.ReadBytes(128);
        var header = start.AsSpan().IndexOf("\u0001vorbis"u8);
        stream.Position = Math.Max(0, stream.Length - LongestPage);
        var end = reader.ReadBytes(LongestPage);
        var lastPage = end.AsSpan().LastIndexOf("OggS"u8);
        if (header < 0 || header + 16 > start.Length || lastPage < 0 || lastPage + 14 > end.Length)
        {
            throw new InvalidDataException("it holds no sound.");
        }

        // The rate follows the 7-byte marker, a 4-byte version and a 1-byte channel count, hence
        // 12.
        var samplesPerSecond = BinaryPrimitives.ReadInt32LittleEndian(start.AsSpan(header + 12));
        var samples = BinaryPrimitives.ReadInt64LittleEndian(end.AsSpan(lastPage + 6));
        return (double)samples / samplesPerSecond;
    }

    static string Text(BinaryReader reader) => Encoding.ASCII.GetString(reader.ReadBytes(4));
}
