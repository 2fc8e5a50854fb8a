namespace Engine;

/// <summary>
/// States, each with its clip, and the transitions between them; animators share one machine. A layer starts in its first state. When
/// several transitions are possible, the first as written is taken.
/// </summary>
public sealed class StateMachine
{
    readonly List<MachineLayer> layers = [new("Base", 1)];

    public StateMachine(string name) => Name = name;

    public string Name { get; }

    /// <summary>All clips, each once.</summary>
    public IReadOnlyList<Clip> Clips =>
        layers.SelectMany(static layer => layer.States).Select(static state => state.Clip).OfType<Clip>().Distinct().ToArray();

    internal IReadOnlyList<MachineLayer> Layers => layers;

    /// <summary>Starts another layer, which plays on top of the earlier ones. The states that follow belong to it.</summary>
    public StateMachine Layer(string name, float weight = 1)
    {
        layers.Add(new MachineLayer(name, weight));
        return this;
    }

    public StateMachine State(string name, Clip? clip = null, float speed = 1)
    {
        layers[^1].States.Add(new MachineState(name, clip, speed));
        return this;
    }

    /// <summary>Adds a <see cref="StateBehaviour"/> to the state that was added last.</summary>
    public StateMachine With<T>() where T : StateBehaviour, new()
    {
        layers[^1].States[^1].Behaviours.Add(static () => new T());
        return this;
    }

    /// <summary>Adds a transition, which is taken when all its given conditions hold.</summary>
    /// <param name="from">The state that it leaves.</param>
    /// <param name="to">The state that it enters.</param>
    /// <param name="on">A trigger, which the transition uses up.</param>
    /// <param name="when">A bool that must be true.</param>
    /// <param name="unless">A bool that must be false.</param>
    /// <param name="exitTime">The fraction of the old state that must have been played; 1 is its end.</param>
    /// <param name="seconds">How long the two states are blended.</param>
    public StateMachine Go(
        string from, string to, string? on = null, string? when = null, string? unless = null, float? exitTime = null, float seconds = 0) =>
        Add(layers[^1].StateOf(from), to, on, when, unless, exitTime, seconds);

    /// <summary>Adds a transition from every state. It re-enters the current state only by a trigger.</summary>
    /// <inheritdoc cref="Go"/>
    public StateMachine GoFromAny(
        string to, string? on = null, string? when = null, string? unless = null, float? exitTime = null, float seconds = 0) =>
        Add(null, to, on, when, unless, exitTime, seconds);

    StateMachine Add(MachineState? from, string to, string? on, string? when, string? unless, float? exitTime, float seconds)
    {
        layers[^1].Ways.Add(new MachineWay
        {
            From = from,
            To = layers[^1].StateOf(to),
            Trigger = IdOf(on),
            When = IdOf(when),
            Unless = IdOf(unless),
            ExitTime = exitTime,
            Seconds = seconds,
        });
        return this;
    }

    static int? IdOf(string? name) => name == null ? null : AnimatorId.Of(name);
}
