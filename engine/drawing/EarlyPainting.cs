using System.Collections.Concurrent;

namespace Engine;

/// <summary>Paints pictures on other threads before they are shown. Nobody waits for it: one that is needed sooner is painted then.</summary>
sealed class EarlyPainting
{
    readonly ConcurrentQueue<Texture> painted = new();

    public void Start(IEnumerable<Texture> pictures)
    {
        var game = RunningGame.Current;
        foreach (var picture in pictures)
        {
            Task.Run(() =>
            {
                using var _ = game.EnterFromAnotherThread();
                picture.Prepare();
                painted.Enqueue(picture);
            });
        }
    }

    /// <summary>Gives each picture once, when it is done.</summary>
    public Texture? TakePainted() => painted.TryDequeue(out var picture) ? picture : null;
}
