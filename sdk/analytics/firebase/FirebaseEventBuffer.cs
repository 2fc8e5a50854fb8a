namespace KestRune.Analytics;

/// <summary>The events that wait for Firebase to become usable. That may never happen, so there is a limit.</summary>
sealed class FirebaseEventBuffer(Kestrune.Logging.ILogger logger)
{
    const int MaxBufferedEvents = 256;

    readonly Queue<(string Name, Dictionary<string, object?>? Payload)> events = [];
    bool bufferOverflowLogged;

    /// <summary>Keeps the payload as it is now.</summary>
    public void BufferEvent(string name, Dictionary<string, object?>? payload)
    {
        if (events.Count < MaxBufferedEvents)
        {
            events.Enqueue((name, payload == null ? null : new(payload)));
        }
        else if (!bufferOverflowLogged)
        {
            bufferOverflowLogged = true;
            logger.Warning?.Log(
                $"Firebase event buffer reached cap of {MaxBufferedEvents}; dropping further events until initialization completes.");
        }
    }

    public void Flush(Action<string, Dictionary<string, object?>?> send)
    {
        while (events.TryDequeue(out var next)) send(next.Name, next.Payload);
    }
}
