using System.Buffers.Binary;
using Engine;

namespace Kestrune.Analytics;

/// <summary>
/// Counts events by name, in a file: a version, whether new names are counted, the number of names, the names, and a count for
/// each. Only a new name rewrites the file; a count is changed in its place.
/// </summary>
/// <param name="enabled">Whether new names are counted. It is fixed when the file is made.</param>
public sealed class EventCounter(bool enabled) : IEventCounter
{
    public const string FileName = "krn_analytics_event_counts";

    const byte Version = 1;

    readonly Dictionary<string, int> indexes = [];
    List<string> names = [];
    List<int> counts = [];
    OpenFile? file;
    long countsOffset;
    bool loaded;
    bool lastWriteFailed;

    static string FilePath => Path.Combine(RunningGame.Current.Files.DataFolder, FileName);

    public static void DeleteFile() => File.Delete(FilePath);

    public void IncrementCount(string eventName)
    {
        if (TryGetEventCount(eventName, out var count) || enabled) SetEventCount(eventName, count + 1);
    }

    public bool TryGetEventCount(string eventName, out int count)
    {
        Load();
        var known = indexes.TryGetValue(eventName, out var index);
        count = known ? counts[index] : 0;
        return known;
    }

    public void SetEventCount(string eventName, int count)
    {
        Load();
        var known = indexes.TryGetValue(eventName, out var index);
        if (known)
        {
            counts[index] = count;
        }
        else
        {
            indexes[eventName] = names.Count;
            names.Add(eventName);
            counts.Add(count);
        }

        if (file == null) return;
        try
        {
            if (known && !lastWriteFailed) SaveCount(file, index);
            else SaveAll(file);
            lastWriteFailed = false;
        }
        catch (IOException error)
        {
            // A full disk is logged once, and the file catches up when there is room again.
            if (!lastWriteFailed) RunningGame.Current.Journal.Exception(error);
            lastWriteFailed = true;
        }
    }

    void Load()
    {
        if (loaded) return;
        loaded = true;
        try
        {
            file = new OpenFile(FilePath);
            if (file.Length > 0 && !TryRead(file))
            {
                file.SetAside();
                file = new OpenFile(FilePath);
            }

            if (file.Length == 0) SaveAll(file);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // Nothing is written over counts that could not be read. This run counts in memory.
            RunningGame.Current.Journal.Exception(error);
            file?.Dispose();
            file = null;
        }
    }

    bool TryRead(OpenFile from)
    {
        var content = new byte[from.Length];
        from.Read(0, content);
        using var reader = new BinaryReader(new MemoryStream(content));
        try
        {
            reader.ReadByte();
            var countsNewNames = reader.ReadBoolean();
            var nameCount = reader.ReadInt32();
            if (nameCount < 0 || nameCount > content.Length) return false;
            var storedNames = Enumerable.Range(0, nameCount).Select(_ => reader.ReadString()).ToList();

            // The zeros that a power cut leaves would otherwise pass as a file that counts nothing.
            countsOffset = reader.BaseStream.Position;
            if (countsOffset + ((long)nameCount * sizeof(int)) != content.Length) return false;
            (enabled, names, counts) = (countsNewNames, storedNames, storedNames.ConvertAll(_ => reader.ReadInt32()));
        }
        catch (Exception error) when (error is IOException or FormatException)
        {
            return false;
        }

        for (var i = 0; i < names.Count; i++) indexes[names[i]] = i;
        return true;
    }

    void SaveCount(OpenFile to, int index)
    {
        Span<byte> bytes = stackalloc byte[sizeof(int)];
        BinaryPrimitives.WriteInt32LittleEndian(bytes, counts[index]);
        to.Write(countsOffset + (index * sizeof(int)), bytes);
        to.Flush();
    }

    // Written in one piece, so that a kill cannot leave the counts half moved.
    void SaveAll(OpenFile to)
    {
        using var content = new MemoryStream();
        using var writer = new BinaryWriter(content);
        writer.Write(Version);
        writer.Write(enabled);
        writer.Write(names.Count);
        names.ForEach(writer.Write);
        countsOffset = content.Position;
        counts.ForEach(writer.Write);
        to.Write(0, content.ToArray());
        to.Flush();
    }
}
