using System.Buffers.Binary;
using Engine;

namespace KestRune.Analytics;

/// <summary>
/// Records of bytes in one file, first in, first out: a header, then a ring that doubles when a record does not fit. Each
/// record is its length and its bytes, and is never split. The header is written last, so a kill or a write that fails leaves
/// the queue as it was.
/// </summary>
public sealed class BinaryQueue(bool forceFlush, string path) : IDisposable
{
    const int Start = QueueHeader.Size;
    const int LengthSize = sizeof(int);

    QueueHeader header = QueueHeader.OfNewFile;
    OpenFile? file;
    bool initialized;

    public BinaryQueue(string path)
        : this(forceFlush: true, path)
    {
    }

    public bool Exists => File.Exists(path);

    public bool Ringed => header.Ringed;

    /// <summary>A tail that was skipped counts too.</summary>
    public long UsedBytes => header.LastElementEnd - header.FirstElementStart + (Ringed ? header.BufferSize : 0);

    public long TotalFileSize => Start + header.BufferSize;

    public string InitialDebugData { get; private set; } = "";

    public string DequeueDebugData { get; private set; } = "";

    OpenFile Opened => file ?? throw new InvalidOperationException("The queue is not initialised.");

    /// <exception cref="InvalidDataException">The file is damaged.</exception>
    /// <exception cref="IOException">It cannot be made or opened.</exception>
    public void Initialize()
    {
        if (initialized) return;
        if (!Exists) CreateFile();
        file ??= new OpenFile(path);
        if (file.Length < Start) throw new InvalidDataException("The queue's file is too short for its header.");
        header = QueueHeader.ReadFrom(file);
        InitialDebugData = GetDebugData();
        if (!header.Fits(file.Length)) throw new InvalidDataException("The queue's header makes no sense.");
        initialized = true;
    }

    public void CreateFile()
    {
        var fresh = path + ".tmp";
        using (var made = new OpenFile(fresh))
        {
            made.Truncate();
            made.Reserve(0, TotalFileSize);
            header.WriteTo(made);
            made.Flush();
        }

        File.Move(fresh, path);
    }

    public void Add(MemoryStream stream)
    {
        var size = LengthSize + stream.Length;
        var tail = TotalFileSize - header.LastElementEnd;
        var wraps = !Ringed && tail < size;
        if ((wraps ? tail : 0) + size + UsedBytes >= header.BufferSize)
        {
            // Unwrapping the ring may take so much room that one doubling is not enough, even for a small record.
            do Expand();
            while (header.LastElementEnd + size > TotalFileSize);
            wraps = false;
        }

        var next = header;
        if (wraps) next.LastElementEnd = Start;
        var element = new byte[size];
        BinaryPrimitives.WriteInt32LittleEndian(element, (int)stream.Length);
        stream.Position = 0;
        stream.ReadExactly(element.AsSpan(LengthSize));
        Opened.Write(next.LastElementEnd, element);

        next.LastElementEnd += size;
        if (!next.Ringed) next.LastUnringedElementEnd = next.LastElementEnd;
        next.ElementCount++;
        WriteHeader(next);
    }

    /// <summary>Gives each record to the action, oldest first, which has to read exactly its bytes.</summary>
    /// <exception cref="InvalidDataException">A record is damaged.</exception>
    public void ForEach(Action<BinaryReader> action)
    {
        var unread = header;
        while (unread.ElementCount > 0)
        {
            var length = RemoveFirst(ref unread);
            var record = new byte[length];
            Opened.Read(unread.FirstElementStart - length, record);
            Hand(record, action);
        }

        if (unread.FirstElementStart != unread.LastElementEnd) throw new InvalidDataException("The queue holds more than it has counted.");
    }

    public void Dequeue(int count)
    {
        if (count > header.ElementCount)
        {
            throw new ArgumentOutOfRangeException(nameof(count), "You tried to dequeue more items than are in the binary queue.");
        }

        if (count < 0) throw new ArgumentException("You tried to dequeue negative number of events. This is not allowed.");
        DequeueDebugData = $"{GetDebugData()} dequeueCount: {count}";
        var next = header;
        for (var i = 0; i < count; i++) RemoveFirst(ref next);
        WriteHeader(next);
    }

    public void Delete()
    {
        Dispose();
        File.Delete(path);
    }

    /// <summary>Keeps a damaged file under another name, which makes room for a new queue.</summary>
    public void SetAside() => Opened.SetAside();

    public string GetDebugData() =>
        $"{header} file.Position: {Fact(() => Opened.Position)} fileSize: {Fact(() => Exists ? new FileInfo(path).Length : "no file")}";

    public void Dispose() => file?.Dispose();

    static object Fact(Func<object> find)
    {
        try
        {
            return find();
        }
        catch (Exception error)
        {
            return $"{error.GetType().Name}:{error.Message}";
        }
    }

    static void Hand(byte[] record, Action<BinaryReader> action)
    {
        using var reader = new BinaryReader(new MemoryStream(record));
        try
        {
            action(reader);
        }
        catch (Exception error)
        {
            // The bytes are in memory by now, so the error is in the record and not in the disk.
            throw new InvalidDataException($"A record of the queue cannot be read: {error.Message}", error);
        }

        if (reader.BaseStream.Position != record.Length) throw new InvalidDataException("A record of the queue is longer than its content.");
    }

    /// <returns>The length of the record, which ends where the queue now starts.</returns>
    int RemoveFirst(ref QueueHeader queue)
    {
        if (queue.Ringed && queue.FirstElementStart == queue.LastUnringedElementEnd)
        {
            queue.FirstElementStart = Start;
            queue.LastUnringedElementEnd = queue.LastElementEnd;
        }

        var room = queue.LastUnringedElementEnd - queue.FirstElementStart - LengthSize;
        if (room < 0) throw new InvalidDataException("The queue holds less than it has counted.");
        Span<byte> prefix = stackalloc byte[LengthSize];
        Opened.Read(queue.FirstElementStart, prefix);
        var length = BinaryPrimitives.ReadInt32LittleEndian(prefix);
        if (length < 0 || length > room) throw new InvalidDataException("A record of the queue does not fit into it.");

        queue.FirstElementStart += LengthSize + length;
        queue.ElementCount--;
        return length;
    }

    void Expand()
    {
        Opened.Reserve(TotalFileSize, header.BufferSize);
        var next = header;
        if (Ringed)
        {
            var wrapped = new byte[header.LastElementEnd - Start];
            Opened.Read(Start, wrapped);
            Opened.Write(header.LastUnringedElementEnd, wrapped);
            next.LastElementEnd = next.LastUnringedElementEnd += wrapped.Length;
        }

        next.BufferSize *= 2;
        WriteHeader(next);
    }

    void WriteHeader(QueueHeader next)
    {
        next.WriteTo(Opened);
        if (forceFlush) Opened.Flush();
        header = next;
    }
}
