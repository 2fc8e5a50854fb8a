namespace Engine;

/// <summary>
/// Random numbers that cost almost nothing to start and to draw, for the thousands that a shuffle takes. The seed comes from the
/// game's <see cref="Chance"/>, so a seeded game still repeats itself.
/// </summary>
public struct QuickChance(ulong seed)
{
    ulong state = seed;

    public static QuickChance From(Chance chance) => new(((ulong)(uint)chance.Int(int.MaxValue) << 32) | (uint)chance.Int(int.MaxValue));

    /// <summary>A whole number from 0 up to, but not including, <paramref name="end"/>.</summary>
    public int Int(int end) => (int)((Next() * (ulong)end) >> 32);

    /// <summary>A fraction from 0 up to, but not including, 1.</summary>
    public double Part() => Next() / (uint.MaxValue + 1.0);

    uint Next()
    {
        state += 0x9E3779B97F4A7C15;
        var mixed = (state ^ (state >> 30)) * 0xBF58476D1CE4E5B9;
        mixed = (mixed ^ (mixed >> 27)) * 0x94D049BB133111EB;
        return (uint)(mixed >> 32);
    }
}
