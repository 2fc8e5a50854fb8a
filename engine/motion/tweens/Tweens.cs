using System.Numerics;

namespace Engine;

/// <summary>Plays all tweens, each frame in the order in which they were made.</summary>
public sealed class Tweens
{
    readonly RunningGame game;
    readonly List<Tween> running = [];
    readonly List<TransformHold> holds = [];

    internal Tweens(RunningGame game) => this.game = game;

    /// <summary>Tweens any number to <paramref name="to"/>. Fades, fills, scrolls and counts are built on this.</summary>
    public static Tween<float> Value(IPlaced owner, Func<float> from, float to, float seconds, Ease ease, Action<float> set) =>
        new(owner, from, to, seconds, ease, set, float.Lerp);

    public static Tween<Vector2> Value(IPlaced owner, Func<Vector2> from, Vector2 to, float seconds, Ease ease, Action<Vector2> set) =>
        new(owner, from, to, seconds, ease, set, Vector2.Lerp);

    public static Tween<Vector3> Value(IPlaced owner, Func<Vector3> from, Vector3 to, float seconds, Ease ease, Action<Vector3> set) =>
        new(owner, from, to, seconds, ease, set, Vector3.Lerp);

    public static Tween<Quaternion> Value(
        IPlaced owner, Func<Quaternion> from, Quaternion to, float seconds, Ease ease, Action<Quaternion> set) =>
        new(owner, from, to, seconds, ease, set, Quaternion.Slerp);

    /// <summary>Counts in whole numbers.</summary>
    public static Tween<long> Value(IPlaced owner, Func<long> from, long to, float seconds, Ease ease, Action<long> set) =>
        new(owner, from, to, seconds, ease, set, static (start, end, part) => start + (long)(((double)end - start) * part));

    internal void Add(Tween tween) => running.Add(tween);

    internal void Take(TransformHold hold)
    {
        foreach (var other in holds)
        {
            if (other.Transform == hold.Transform) other.Lose(hold.Parts);
        }

        holds.Add(hold);
    }

    internal void Release(TransformHold hold) => holds.Remove(hold);

    internal void Run()
    {
        // Tweens that a callback starts wait for the next frame. Otherwise zero-length tweens that start each other would loop for ever.
        var count = running.Count;
        for (var i = 0; i < count; i++)
        {
            if (!running[i].InSequence) running[i].PlayTo(game.Clock.GameSeconds - running[i].StartedAt);
        }

        running.RemoveAll(static tween => tween.InSequence || tween.IsOver);
    }
}
