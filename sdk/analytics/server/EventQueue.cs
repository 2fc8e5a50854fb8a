using System.Globalization;
using Engine;

namespace KestRune.Analytics;

/// <summary>
/// The events that the server has not taken yet, in memory and in a file for the next run. While the disk is full the file
/// keeps what it has, and it catches up at the first change or pause that finds room.
/// </summary>
sealed class EventQueue(string fileName, byte recordVersion, Func<BinaryReader, Stat> readRecord, Kestrune.Logging.ILogger logger)
{
    readonly Queue<Stat> events = [];

    /// <summary>The newest events, which the file does not have yet.</summary>
    readonly Queue<Stat> unsaved = [];

    /// <summary>How many of the file's oldest records the server has taken.</summary>
    int sentButInFile;

    /// <summary>Raised while <see cref="BinaryQueue"/> is still the one that failed, like <see cref="SaveFailed"/>.</summary>
    public event Action<Exception>? LoadFailed;

    public event Action<Exception>? SaveFailed;

    /// <summary>Raised with the time that the save took.</summary>
    public event Action<TimeSpan>? Saved;

    public BinaryQueue? BinaryQueue { get; private set; }

    public int Count => events.Count;

    /// <summary>Also true when it holds only a report about its own file, which is not worth a request.</summary>
    public bool IsEmpty => events.Count == 0 || (events.Count == 1 && events.Peek().WarningEvent);

    /// <summary>False when what earlier runs left could not be read.</summary>
    public bool Load(bool forceFlush)
    {
        var path = Path.Combine(RunningGame.Current.Files.DataFolder, fileName);
        RunningGame.Current.Lifecycle.PauseChanged += OnPauseChanged;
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
        try
        {
            _ = stat.Json;
        }
        catch (Exception error)
        {
            logger.Error?.Log($"Event \"{stat.Name}\" cannot be written as JSON and will not be logged: {error.Message}");
            return false;
        }

        events.Enqueue(stat);
        if (stat.WarningEvent) return true;
        unsaved.Enqueue(stat);
        SaveQueue();
        return true;
    }

    public List<Stat> Oldest(int most) => [.. events.Take(most)];

    public void RemoveOldest(int count)
    {
        for (var i = 0; i < count; i++)
        {
            var sent = events.Dequeue();
            if (unsaved.TryPeek(out var first) && first == sent) unsaved.Dequeue();
            else if (!sent.WarningEvent) sentButInFile++;
        }

        SaveQueue();
    }

    void OnPauseChanged(bool paused)
    {
        if (paused && (unsaved.Count > 0 || sentButInFile > 0)) SaveQueue();
    }

    void SaveQueue()
    {
        var timer = WorkTimer.Start();
        try
        {
            if (BinaryQueue != null) CatchUp(BinaryQueue);
        }
        catch (Exception error) when (error is (IOException and not EndOfStreamException) or UnauthorizedAccessException)
        {
            SaveFailed?.Invoke(error);
        }
        catch (Exception error)
        {
            SaveFailed?.Invoke(error);

            // Something has spoilt the file, so it can never follow the queue again.
            TryWithFile(BinaryQueue!.Delete);
            DropFile();
        }

        var time = timer.Elapsed;
        logger.Verbose?.Log(string.Create(CultureInfo.InvariantCulture, $"Saving {Count} event queue took {time.TotalMilliseconds} ms"));
        Saved?.Invoke(time);
    }

    // Removing comes first: it needs no room, and makes some.
    void CatchUp(BinaryQueue file)
    {
        if (sentButInFile > 0) file.Dequeue(sentButInFile);
        sentButInFile = 0;
        while (unsaved.TryPeek(out var stat))
        {
            file.Add(StatRecord.Write(stat, recordVersion));
            unsaved.Dequeue();
        }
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
