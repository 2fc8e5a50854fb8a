namespace Engine;

/// <summary>
/// Holds what other programs keep in a static field. It belongs to the running game, not to the process: a test starts a
/// game with a fresh one, and several games run side by side.
/// </summary>
public sealed class PerGame<T>
{
    readonly int slot = RunningGame.NewSlot();
    readonly Func<T> create;

    public PerGame(Func<T> create) => this.create = create;

    public PerGame(T start)
        : this(() => start)
    {
    }

    public T Value
    {
        get => Held.Value;
        set => Held.Value = value;
    }

    Holder Held
    {
        get
        {
            if (RunningGame.Current.Slot(slot) is Holder held) return held;

            // Making the value may use other holders, so the slot is looked up again afterwards.
            var made = new Holder { Value = create() };
            RunningGame.Current.Slot(slot) = made;
            return made;
        }
    }

    sealed class Holder
    {
        public required T Value;
    }
}
