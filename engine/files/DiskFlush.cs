namespace Engine;

/// <summary>
/// Brings written files from the system's memory to the disk, on another thread, since that takes many frames. A killed
/// program loses nothing without it; a power cut could.
/// </summary>
sealed class DiskFlush(Journal journal)
{
    readonly object one = new();
    readonly HashSet<string> waiting = [];
    Task work = Task.CompletedTask;
    bool working;
    string? flushing;

    /// <param name="after">Puts the new file in its place.</param>
    public void Add(string path, Action after)
    {
        lock (one)
        {
            // Windows does not replace a file that is being flushed.
            while (OperatingSystem.IsWindows() && flushing == path) Monitor.Wait(one);
            after();
            waiting.Add(path);
            if (working) return;
            working = true;
            work = Task.Run(FlushAll);
        }
    }

    public void Wait()
    {
        Task current;
        lock (one) current = work;
        current.Wait();
    }

    void FlushAll()
    {
        while (TakeNext() is { } path)
        {
            try
            {
                using var file = new FileStream(path, FileMode.Open, FileAccess.Write, FileShare.ReadWrite | FileShare.Delete);
                file.Flush(flushToDisk: true);
            }
            catch (Exception error) when (error is FileNotFoundException or DirectoryNotFoundException)
            {
                // The file was deleted meanwhile, so there is nothing to flush.
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                journal.Warning($"{path} may not survive a power cut: {error.Message}");
            }
        }
    }

    string? TakeNext()
    {
        lock (one)
        {
            flushing = waiting.FirstOrDefault();
            if (flushing == null) working = false;
            else waiting.Remove(flushing);
            Monitor.PulseAll(one);
            return flushing;
        }
    }
}
