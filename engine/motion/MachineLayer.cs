/*
 * Keeps the plan of a layer as plain data, which StateMachine fills and PlayedLayer reads.
 * Playback positions and behaviour instances live in PlayedLayer, so several animators can share
 * one plan.
 */
namespace Engine;

/// <summary>One layer of a state machine: its states, of which one plays at a time, and its transitions in order.</summary>
sealed class MachineLayer(string name, float weight)
{
    public string Name { get; } = name;

    public float Weight { get; } = weight;

    public List<MachineState> States { get; } = [];

    public List<MachineWay> Ways { get; } = [];

    public MachineState StateOf(string wanted) =>
        States.Find(state => state.Name == wanted)
        ?? throw new ArgumentException($"The layer \"{Name}\" has no state \"{wanted}\": write it before the ways that use it.");
}

sealed class MachineState(string name, Clip? clip, float speed)
{
    public string Name { get; } = name;

    public int Id { get; } = AnimatorId.Of(name);

    public Clip? Clip { get; } = clip;

    public float Speed { get; } = speed;

    /// <summary>
    /// Functions rather than instances, because PlayedLayer calls them to make its own behaviours
    /// for one animator.
    /// </summary>
    public List<Func<StateBehaviour>> Behaviours { get; } = [];
}

sealed class MachineWay
{
    /// <summary>
    /// Null lets the way start from any state; PlayedLayer.OpenWay then skips it if it leads back
    /// to the current state without a trigger.
    /// </summary>
    public required MachineState? From { get; init; }

    public required MachineState To { get; init; }

    public int? Trigger { get; init; }

    public int? When { get; init; }

    public int? Unless { get; init; }

    public float? ExitTime { get; init; }

    public float Seconds { get; init; }
}
