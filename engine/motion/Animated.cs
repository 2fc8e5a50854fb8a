using System.Numerics;

namespace Engine;

/// <summary>
/// A property of an object that clips can animate. Only clips that share the same instance can be blended, so make each once and keep it in
/// a static field.
/// </summary>
public static class Animated
{
    public static readonly Animated<Vector3> Place = new(
        static thing => thing.Transform.LocalPosition, static (thing, place) => thing.Transform.LocalPosition = place, Vector3.Lerp);

    public static readonly Animated<Quaternion> Turn = new(
        static thing => thing.Transform.LocalRotation, static (thing, turn) => thing.Transform.LocalRotation = turn, Quaternion.Slerp);

    public static readonly Animated<Vector3> Size = new(
        static thing => thing.Transform.LocalScale, static (thing, size) => thing.Transform.LocalScale = size, Vector3.Lerp);

    /// <summary>Whether the object is switched on. Between two clips it is shown while either of them shows it.</summary>
    public static readonly Animated<bool> Active = new(
        static thing => thing.Active,
        static (thing, active) => thing.Active = active,
        static (from, to, part) => part < 1 ? from : to,
        static (from, to, _) => from || to);

    /// <summary>A number kept by a component of the object.</summary>
    public static Animated<float> Number<T>(Func<T, float> get, Action<T, float> set) where T : Component =>
        new(
            thing => thing.Get<T>() is { } component ? get(component) : 0,
            (thing, value) =>
            {
                if (thing.Get<T>() is { } component) set(component, value);
            },
            float.Lerp);
}

/// <inheritdoc cref="Animated"/>
public sealed class Animated<T>
{
    internal Animated(
        Func<SceneObject, T> get, Action<SceneObject, T> set, Func<T, T, float, T> between, Func<T, T, float, T>? mix = null)
    {
        Get = get;
        Set = set;
        Between = between;
        Mix = mix ?? between;
    }

    internal Func<SceneObject, T> Get { get; }

    internal Action<SceneObject, T> Set { get; }

    /// <summary>Interpolates between two keys.</summary>
    internal Func<T, T, float, T> Between { get; }

    /// <summary>Blends the values of two clips.</summary>
    internal Func<T, T, float, T> Mix { get; }
}
