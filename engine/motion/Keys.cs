namespace Engine;

/// <summary>Starts a row of keys: <c>Keys.From(0f).To(0.2f, 1)</c>.</summary>
public static class Keys
{
    public static Keys<T> From<T>(T start) => new(start);
}

/// <summary>The values that something has at given seconds of a clip.</summary>
public sealed class Keys<T>
{
    readonly List<(float Time, T Value, Ease Ease)> keys = [];

    internal Keys(T start) => keys.Add((0, start, Ease.Linear));

    /// <summary>Reaches the value at this time, counted from the start of the clip.</summary>
    public Keys<T> To(float time, T value, Ease ease = default)
    {
        if (time < keys[^1].Time)
        {
            throw new ArgumentException($"The key at {time} s comes after the one at {keys[^1].Time} s: write keys in their order.");
        }

        keys.Add((time, value, ease));
        return this;
    }

    /// <summary>Stays as it is until this time.</summary>
    public Keys<T> HoldTo(float time) => To(time, keys[^1].Value);

    internal T At(float time, Func<T, T, float, T> between)
    {
        var next = 1;
        while (next < keys.Count && keys[next].Time <= time) next++;
        var before = keys[next - 1];
        if (next == keys.Count) return before.Value;
        var after = keys[next];
        return between(before.Value, after.Value, after.Ease.At((time - before.Time) / (after.Time - before.Time)));
    }
}
