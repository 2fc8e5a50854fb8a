namespace Engine;

/// <summary>The one source of random numbers; a test gives it a seed, or a list of what comes next.</summary>
public class Chance
{
    readonly Random random;

    public Chance(int? seed = null) => random = seed is { } number ? new Random(number) : new Random();

    /// <summary>A whole number from 0 up to, but not including, <paramref name="end"/>.</summary>
    public int Int(int end) => Int(0, end);

    /// <summary>A whole number from <paramref name="start"/> up to, but not including, <paramref name="end"/>.</summary>
    public virtual int Int(int start, int end) => random.Next(start, end);

    /// <summary>A fraction from 0 up to, but not including, 1.</summary>
    public virtual double Part() => random.NextDouble();

    /// <summary>Anything between the two, both included.</summary>
    public virtual float Between(float least, float most) => least + ((most - least) * (random.Next(1 << 24) / (float)((1 << 24) - 1)));

    public virtual Guid Guid()
    {
        Span<byte> bytes = stackalloc byte[16];
        for (var i = 0; i < bytes.Length; i++) bytes[i] = (byte)Int(256);
        bytes[7] = (byte)((bytes[7] & 0x0F) | 0x40);
        bytes[8] = (byte)((bytes[8] & 0x3F) | 0x80);
        return new Guid(bytes);
    }
}
