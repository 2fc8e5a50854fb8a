/*
 * Plays one MachineLayer for one animator, with its own clip positions and behaviours. Restart or
 * Play puts a state in place; Advance then moves time on, takes an open way and notes clip calls,
 * entries and exits; Pose mixes the result into the object. While next is set a blend runs, and
 * current stays the old state until mixedFor reaches mixTime. A state that was just left waits in
 * left for the following Pose, so Pose belongs after Advance.
 */
namespace Engine;

/// <summary>An animator's current state in one layer of its machine.</summary>
sealed class PlayedLayer
{
    readonly MachineLayer layer;
    readonly Dictionary<int, bool> parameters;
    readonly AnimationNotices notices;
    readonly PlayedState[] states;
    PlayedState? current;
    PlayedState? next;
    PlayedState? left;
    double mixedFor;
    double mixTime;
    /// <summary>
    /// True once the current clip has been posed at its end; entering a state or PoseAgain clears
    /// it.
    /// </summary>
    bool stands;

    public PlayedLayer(MachineLayer layer, Dictionary<int, bool> parameters, AnimationNotices notices)
    {
        this.layer = layer;
        this.parameters = parameters;
        this.notices = notices;
        Weight = layer.Weight;
        // Copied once, so states added to the layer afterwards do not appear here.
        states = layer.States.Select(static state => new PlayedState(state)).ToArray();
    }

    public float Weight { get; set; }

    public IEnumerable<StateBehaviour> Behaviours => states.SelectMany(static state => state.Behaviours);

    public StateInfo Info =>
        current == null ? default : new(current.Plan.Id, current.Clip.Loops, current.Clip.Length, current.Clip.NormalisedTime);

    public void Restart()
    {
        if (states.Length > 0) Enter(states[0]);
    }

    /// <summary>
    /// Switches at once, without ways or a blend, and restarts the state even if it is current. An
    /// unknown id changes nothing.
    /// </summary>
    public bool Play(int state)
    {
        if (Array.Find(states, known => known.Plan.Id == state) is not { } wanted) return false;
        Enter(wanted);
        return true;
    }

    /// <summary>Takes one transition at most; the rest of the time plays in the new state.</summary>
    public void Advance(double seconds)
    {
        if (current == null) return;
        if (next == null && OpenWay(current.Clip.NormalisedTime) is { } open)
        {
            Take(open);
        }
        else if (next == null)
        {
            var length = current.Clip.Length;
            var before = current.Clip.NormalisedTime;
            var after = length <= 0 ? 1 : before + (float)(seconds / length);
            if (OpenWay(after) is { ExitTime: { } exitTime } reached)
            {
                // Splits the step at the exit: with a length of 2 s, 0.9 played, an exit at 1 and
                // a step of 0.5 s, the old state gets 0.2 s and 0.3 s remain for after the
                // transition. The clamp is needed because OpenWay accepts a time slightly before
                // the exit.
                var untilExit = Math.Clamp((exitTime - before) * length, 0, seconds);
                Play(current, untilExit);
                seconds -= untilExit;
                Take(reached);
            }
        }

        Play(current, seconds);
        if (next == null) return;
        Play(next, seconds);
        mixedFor += seconds;
        if (mixedFor >= mixTime - GameClock.Allowance) Arrive();
    }

    public void Pose(PosedObject posed)
    {
        // A state that was left in this update is posed one last time, since the next may not animate the same properties.
        left?.Clip.Pose(posed, Weight);
        left = null;

        // Once a clip has come to its end its object is free to be moved by others.
        if (current == null || (stands && next == null)) return;
        if (!stands) current.Clip.Pose(posed, Weight);
        // The division has a positive mixTime, since Take starts a blend only for more than 0
        // seconds. After 0.1 s of 0.4 s the new state has a quarter of the layer's weight.
        next?.Clip.Pose(posed, Weight * (float)(mixedFor / mixTime));
        if (next == null) stands = current.Clip.Ended;
    }

    /// <summary>Makes a finished clip pose its object again, after another layer has changed it.</summary>
    public void PoseAgain() => stands = false;

    MachineWay? OpenWay(float played)
    {
        foreach (var way in layer.Ways)
        {
            // Without the trigger condition, a way from any state would enter its own target again
            // and again.
            if (way.From != null ? way.From != current!.Plan : way.To == current!.Plan && way.Trigger == null) continue;
            if (way.ExitTime is { } exitTime && played < exitTime - 1e-4f) continue;
            if (Holds(way.Trigger, true) && Holds(way.When, true) && Holds(way.Unless, false)) return way;
        }

        return null;
    }

    /// <summary>
    /// A condition that is not given holds, and a parameter that was never set counts as false.
    /// </summary>
    bool Holds(int? parameter, bool wanted) => parameter is not { } id || parameters.GetValueOrDefault(id) == wanted;

    void Take(MachineWay way)
    {
        if (way.Trigger is { } trigger) parameters[trigger] = false;
        var to = Array.Find(states, state => state.Plan == way.To)!;
        // A state has a single clip position and cannot blend with itself, so a way back to the
        // current state restarts it whatever its seconds are.
        if (way.Seconds <= 0 || to == current)
        {
            if (!stands && to != current) left = current;
            Enter(to);
            return;
        }

        next = to;
        next.Clip.Restart();
        mixTime = way.Seconds;
        mixedFor = 0;
    }

    void Arrive()
    {
        // The clip is not restarted as in Enter, because it has been playing since the blend
        // began.
        var arrived = next!;
        Tell(current!, entered: false);
        if (!stands) left = current;
        current = arrived;
        next = null;
        stands = false;
        Tell(current, entered: true);
    }

    void Enter(PlayedState state)
    {
        if (current != null) Tell(current, entered: false);
        current = state;
        next = null;
        stands = false;
        current.Clip.Restart();
        Tell(current, entered: true);
    }

    void Play(PlayedState state, double seconds)
    {
        state.Clip.Advance(seconds);
        state.Clip.CollectCalls(notices);
    }

    void Tell(PlayedState state, bool entered)
    {
        foreach (var behaviour in state.Behaviours) notices.Add(behaviour, state.Plan.Id, entered);
    }

    sealed class PlayedState(MachineState plan)
    {
        public MachineState Plan { get; } = plan;

        public PlayedClip Clip { get; } = new(plan.Clip, plan.Speed);

        public StateBehaviour[] Behaviours { get; } = plan.Behaviours.Select(static make => make()).ToArray();
    }
}
