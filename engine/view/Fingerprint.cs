using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A number that changes with whatever was added, to find out whether a picture would look the same again.</summary>
struct Fingerprint
{
    public ulong Value { get; private set; }

    public void Add<T>(in T item) where T : unmanaged
    {
        var bytes = MemoryMarshal.AsBytes(new ReadOnlySpan<T>(in item));
        for (; bytes.Length >= sizeof(ulong); bytes = bytes[sizeof(ulong)..]) Mix(MemoryMarshal.Read<ulong>(bytes));
        foreach (var rest in bytes) Mix(rest);
    }

    /// <summary>Adds an object by its identity, not by its content.</summary>
    public void Add(object? item) => Mix((ulong)RuntimeHelpers.GetHashCode(item));

    public void Add(Texture? texture)
    {
        Add((object?)texture);
        Mix((ulong)(texture?.Version ?? 0));
    }

    void Mix(ulong next)
    {
        Value = (Value ^ next) * 0x9E3779B97F4A7C15;
        Value ^= Value >> 32;
    }
}
