using System.Collections.Concurrent;

namespace Engine;

/// <summary>
/// The synchronisation context of the game's main thread. Each frame runs only the work that was posted before its turn, so a loop that
/// waits one frame and checks again cannot hang the frame.
/// </summary>
public sealed class MainThread : SynchronizationContext
{
    readonly ConcurrentQueue<(SendOrPostCallback Work, object? State)> posted = new();
    readonly Journal journal;

    public MainThread(Journal journal) => this.journal = journal;

    public void Post(Action work) => posted.Enqueue((static state => ((Action)state!)(), work));

    public override void Post(SendOrPostCallback d, object? state) => posted.Enqueue((d, state));

    internal void RunPosted()
    {
        for (var left = posted.Count; left > 0 && posted.TryDequeue(out var next); left--)
        {
            try
            {
                next.Work(next.State);
            }
            catch (Exception error)
            {
                journal.Exception(error);
            }
        }
    }
}
