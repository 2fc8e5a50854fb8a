using System.Buffers.Binary;
using Engine;

namespace KestRune.Analytics;

/// <summary>The first bytes of a queue's file: five numbers that say where in the file its records are.</summary>
struct QueueHeader
{
    public const int Size = 5 * sizeof(long);

    const long FirstBufferSize = 102_400;

    public long BufferSize;
    public long FirstElementStart;

    /// <summary>Where the records before the wrap end; without a wrap, where all end.</summary>
    public long LastUnringedElementEnd;

    public long LastElementEnd;
    public long ElementCount;

    public static QueueHeader OfNewFile =>
        new() { BufferSize = FirstBufferSize, FirstElementStart = Size, LastUnringedElementEnd = Size, LastElementEnd = Size };

    /// <summary>The newer records lie before the older ones.</summary>
    public readonly bool Ringed => LastElementEnd < FirstElementStart;

    public static QueueHeader ReadFrom(OpenFile file)
    {
        var bytes = new byte[Size];
        file.Read(0, bytes);
        return new()
        {
            BufferSize = Number(0),
            FirstElementStart = Number(1),
            LastUnringedElementEnd = Number(2),
            LastElementEnd = Number(3),
            ElementCount = Number(4),
        };

        long Number(int index) => BinaryPrimitives.ReadInt64LittleEndian(bytes.AsSpan(index * sizeof(long)));
    }

    public readonly void WriteTo(OpenFile file)
    {
        ReadOnlySpan<long> numbers = [BufferSize, FirstElementStart, LastUnringedElementEnd, LastElementEnd, ElementCount];
        Span<byte> bytes = stackalloc byte[Size];
        for (var i = 0; i < numbers.Length; i++) BinaryPrimitives.WriteInt64LittleEndian(bytes[(i * sizeof(long))..], numbers[i]);
        file.Write(0, bytes);
    }

    /// <summary>False for the zeros that a power cut often leaves, which would otherwise pass as an empty queue.</summary>
    public readonly bool Fits(long fileLength) =>
        BufferSize >= FirstBufferSize
        && BufferSize <= fileLength - Size
        && ElementCount >= 0
        && Math.Min(FirstElementStart, LastElementEnd) >= Size
        && LastUnringedElementEnd <= Size + BufferSize
        && (Ringed ? LastUnringedElementEnd >= FirstElementStart : LastUnringedElementEnd == LastElementEnd);

    public override readonly string ToString() =>
        $"bufferSize: {BufferSize} firstElementStart: {FirstElementStart} lastUnringedElementEnd: {LastUnringedElementEnd} "
        + $"lastElementEnd: {LastElementEnd} elementCount: {ElementCount}";
}
