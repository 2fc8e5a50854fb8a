namespace Engine;

/// <summary>
/// The pose of one object while clips work on it. They mix their values here, and each value is written once, so that nothing
/// flickers between two clips.
/// </summary>
sealed class PosedObject(SceneObject top)
{
    readonly Dictionary<(SceneObject Target, object What), PosedValue> values = [];

    /// <summary>Counts the poses, so that a value knows whether it was part of the last one.</summary>
    public long Number { get; private set; } = 1;

    public SceneObject? Find(string? child) => child == null ? top : top.Find(child);

    public PosedValue<T> ValueOf<T>(SceneObject target, Animated<T> what)
    {
        if (values.TryGetValue((target, what), out var known)) return (PosedValue<T>)known;
        var value = new PosedValue<T>(this, target, what);
        values[(target, what)] = value;
        return value;
    }

    public void Apply()
    {
        foreach (var value in values.Values) value.Apply();
        Number++;
    }
}

abstract class PosedValue
{
    public abstract void Apply();
}

sealed class PosedValue<T>(PosedObject pose, SceneObject target, Animated<T> what) : PosedValue
{
    T rest = default!;
    T mixed = default!;
    long lastNumber;

    public bool Gone => target.Destroyed;

    public void Mix(T value, float weight)
    {
        if (Gone || weight <= 0) return;
        if (lastNumber != pose.Number)
        {
            // A partly weighted clip blends with the value from before any clip played, not with what the clips wrote a frame ago.
            if (lastNumber != pose.Number - 1) rest = what.Get(target);
            mixed = rest;
            lastNumber = pose.Number;
        }

        mixed = weight >= 1 ? value : what.Mix(mixed, value, weight);
    }

    public override void Apply()
    {
        if (lastNumber == pose.Number && !Gone) what.Set(target, mixed);
    }
}
