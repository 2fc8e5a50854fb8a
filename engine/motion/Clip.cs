using System.Numerics;

namespace Engine;

/// <summary>
/// A named motion of an object and of those below it, as a function of time, with timed calls. Clips are shared: each player and
/// animator keeps its own position.
/// </summary>
public sealed class Clip
{
    readonly List<ClipTrack> tracks = [];
    readonly List<ClipCall> calls = [];

    public Clip(string name, float seconds, bool loops = false)
    {
        Name = name;
        Length = seconds;
        Loops = loops;
    }

    public string Name { get; }

    /// <summary>In seconds.</summary>
    public float Length { get; }

    public bool Loops { get; }

    internal List<ClipTrack> Tracks => tracks;

    internal List<ClipCall> Calls => calls;

    /// <param name="keys">Local positions.</param>
    /// <param name="on">The name of an object anywhere below; null for the object that plays the clip.</param>
    public Clip Move(Keys<Vector3> keys, string? on = null) => Change(Animated.Place, keys, on);

    /// <inheritdoc cref="Move"/>
    public Clip Turn(Keys<Quaternion> keys, string? on = null) => Change(Animated.Turn, keys, on);

    /// <inheritdoc cref="Move"/>
    public Clip Scale(Keys<Vector3> keys, string? on = null) => Change(Animated.Size, keys, on);

    /// <summary>Switches an object below on and off.</summary>
    public Clip Show(Keys<bool> keys, string on) => Change(Animated.Active, keys, on);

    /// <inheritdoc cref="Move"/>
    public Clip Change<T>(Animated<T> what, Keys<T> keys, string? on = null)
    {
        tracks.Add(new ClipTrack<T>(what, keys, on));
        return this;
    }

    /// <summary>Calls a method by its name on the object that plays the clip, also when the clip is skipped to its end.</summary>
    public Clip Call(float time, string method, object? argument = null)
    {
        if (time > Length) throw new ArgumentException($"\"{Name}\" ends at {Length} s, before it could call {method} at {time} s.");
        var index = calls.FindIndex(call => call.Time > time);
        calls.Insert(index < 0 ? calls.Count : index, new ClipCall(time, method, argument));
        return this;
    }
}

readonly record struct ClipCall(float Time, string Method, object? Argument);
