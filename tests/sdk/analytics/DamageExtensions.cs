/*
 * Reads a queue's file whole, spoils its 40-byte header or the records behind it, and writes it
 * back.
 */
namespace Tests.Sdk.Analytics;

/// <summary>Spoils a queue's file.</summary>
static class DamageExtensions
{
    public static void DoTo(this Damage damage, string path)
    {
        var bytes = File.ReadAllBytes(path);
        switch (damage)
        {
            case Damage.AllZeros: Array.Clear(bytes); break;
            case Damage.RecordsZero: bytes.AsSpan(40).Clear(); break;
            // Offset 24 holds the next write position. At 3,040 this clears bytes 3,034 and 3,035,
            // near the end of the newest record.
            case Damage.TextZero: bytes.AsSpan(Math.Max(40, BitConverter.ToInt32(bytes, 24) - 6), 2).Clear(); break;
            case Damage.CutShort: bytes = bytes[..^1]; break;
            case Damage.Emptied: bytes = []; break;
            case Damage.WrongCount: bytes[32]++; break;
        }

        File.WriteAllBytes(path, bytes);
    }
}
