using System.Globalization;
using Engine;

namespace KestRune.Analytics;

/// <summary>
/// The events that the server has not taken yet, in memory and in a file for the next run. When the file fails, they go on
/// in memory alone.
/// </summary>
sealed class EventQueue(string fileName, byte recordVersion, Func<BinaryReader, Stat> readRecord, Kestrune.Logging.ILogger logger)
{
    readonly Queue<Stat> events = [];

    /// <summary>Told while <see cref="BinaryQueue"/> is still the one that failed, like <see cref="SaveFailed"/>.</summary>
    public event Action<Exception>? LoadFailed;

    public event Action<Exception>? SaveFailed;

    /// <summary>Told how long it took.</summary>
    public event Action<TimeSpan>? Saved;

    public BinaryQueue? BinaryQueue { get; private set; }

    public int Count => events.Count;

    /// <summary>A lone report about the file is not worth a request.</summary>
    public bool IsEmpty => events.Count == 0 || (events.Count == 1 && events.Peek().WarningEvent);

    /// <summary>False when what earlier runs left could not be read.</summary>
    public bool Load(bool forceFlush)
    {
        var path = Path.Combine(RunningGame.Current.Files.DataFolder, fileName);
        try
        {
            BinaryQueue = new BinaryQueue(forceFlush, path);
            BinaryQueue.Initialize();
            BinaryQueue.ForEach(reader => events.Enqueue(readRecord(reader)));
            return true;
        }
        catch (Exception error)
        {
            events.Clear();
            LoadFailed?.Invoke(error);

            // A file that could not be opened is not damaged: the next run may find its events.
            if (error is not InvalidDataException || !TryWithFile(() => StartAnew(forceFlush, path))) DropFile();
            return false;
        }
    }

    /// <summary>False for an event that cannot be written as JSON: it is dropped, since it would hold up all others.</summary>
    public bool Add(Stat stat)
    {
        MemoryStream record;
        try
        {
            record = StatRecord.Write(stat, recordVersion);
        }
        catch (Exception error)
        {
            logger.Error?.Log($"Event \"{stat.Name}\" cannot be written as JSON and will not be logged: {error.Message}");
            return false;
        }

        events.Enqueue(stat);
        if (!stat.WarningEvent) SaveQueue(file => file.Add(record));
        return true;
    }

    public List<Stat> Oldest(int most) => [.. events.Take(most)];

    public void RemoveOldest(int count)
    {
        var inFile = 0;
        for (var i = 0; i < count; i++)
        {
            if (!events.Dequeue().WarningEvent) inFile++;
        }

        SaveQueue(file => file.Dequeue(inFile));
    }

    void SaveQueue(Action<BinaryQueue> change)
    {
        var timer = WorkTimer.Start();
        try
        {
            if (BinaryQueue != null) change(BinaryQueue);
        }
        catch (Exception error)
        {
            SaveFailed?.Invoke(error);

            // The file no longer follows the queue, and the next run would send its events a second time.
            TryWithFile(BinaryQueue!.Delete);
            DropFile();
        }

        var time = timer.Elapsed;
        logger.Verbose?.Log(string.Create(CultureInfo.InvariantCulture, $"Saving {Count} event queue took {time.TotalMilliseconds} ms"));
        Saved?.Invoke(time);
    }

    void StartAnew(bool forceFlush, string path)
    {
        BinaryQueue!.SetAside();
        BinaryQueue = new BinaryQueue(forceFlush, path);
        BinaryQueue.Initialize();
    }

    void DropFile()
    {
        BinaryQueue?.Dispose();
        BinaryQueue = null;
    }

    bool TryWithFile(Action work)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            logger.Warning?.Log($"The file {fileName} cannot be used in this run: {error.Message}");
            return false;
        }
    }
}
