namespace Engine;

/// <summary>
/// Holds what other programs keep in a static field. It belongs to the running game, not to the process: a test starts a
/// game with a fresh one, and several games run side by side.
/// </summary>
public sealed class PerGame<T>
{
    readonly Func<T> create;

    public PerGame(Func<T> create) => this.create = create;

    /// <summary>For a start value that all games can share: a plain value or null.</summary>
    public PerGame(T start)
        : this(() => start)
    {
        if (start is not (null or string or ValueType))
        {
            throw new ArgumentException($"All games would share this {typeof(T).Name}: give a function that makes it.");
        }
    }

    public T Value
    {
        get => Held(static self => new Holder { Value = ((PerGame<T>)self).create() }).Value;

        // Setting must not make the default value first, since making it may have side effects.
        set => Held(static _ => new Holder { Value = default! }).Value = value;
    }

    Holder Held(Func<object, object> first) => (Holder)RunningGame.Current.Kept.GetOrAdd(this, first);

    sealed class Holder
    {
        public required T Value;
    }
}
