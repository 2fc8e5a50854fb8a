namespace Engine;

/// <summary>
/// Plays a state machine on its object. A trigger stays set until a transition uses it or it is reset. Without a machine, all calls do
/// nothing.
/// </summary>
public sealed class Animator : Component, IAnimated
{
    readonly Dictionary<int, bool> parameters = [];
    StateMachine? machine;

    [StartsFresh]
    PlayedLayer[]? layers;

    [StartsFresh]
    PosedObject? posed;

    [StartsFresh]
    AnimationNotices? notices;

    [StartsFresh]
    bool started;

    double playedTo;

    public Animator()
    {
    }

    public Animator(StateMachine machine) => this.machine = machine;

    /// <summary>Setting another machine starts it in its first state, with no parameter set.</summary>
    public StateMachine? Machine
    {
        get => machine;
        set
        {
            if (machine == value) return;
            machine = value;
            parameters.Clear();
            layers = null;
            started = false;
            if (Exists && Object.ActiveInTree) Start();
        }
    }

    /// <summary>Goes on where it was when its object is switched on again, instead of starting anew.</summary>
    public bool KeepState { get; set; }

    /// <summary>All clips of the machine, each once.</summary>
    public IReadOnlyList<Clip> Clips => machine?.Clips ?? [];

    bool Exists => Object != null! && !Destroyed;

    PlayedLayer[] Layers => layers ??= machine?.Layers.Select(Played).ToArray() ?? [];

    AnimationNotices Notices => notices ??= new AnimationNotices(this);

    public void SetTrigger(string name) => SetTrigger(AnimatorId.Of(name));

    public void SetTrigger(int id) => parameters[id] = true;

    public void ResetTrigger(string name) => ResetTrigger(AnimatorId.Of(name));

    /// <summary>Also sets a bool to false.</summary>
    public void ResetTrigger(int id) => parameters[id] = false;

    public void SetBool(string name, bool value) => SetBool(AnimatorId.Of(name), value);

    public void SetBool(int id, bool value) => parameters[id] = value;

    public bool GetBool(string name) => parameters.GetValueOrDefault(AnimatorId.Of(name));

    public StateInfo Current(int layer = 0) => layer < Layers.Length ? Layers[layer].Info : default;

    public void SetLayerWeight(int layer, float weight)
    {
        if (layer >= Layers.Length || Layers[layer].Weight == weight) return;
        Layers[layer].Weight = weight;
        foreach (var played in Layers) played.PoseAgain();
    }

    /// <summary>The behaviours of this kind on all states.</summary>
    public IEnumerable<T> Behaviours<T>() where T : StateBehaviour => Layers.SelectMany(static layer => layer.Behaviours).OfType<T>();

    public void Play(string state) => Play(AnimatorId.Of(state));

    /// <summary>Enters a state now, on the first layer that has it.</summary>
    public void Play(int state)
    {
        if (!started) Start();
        foreach (var layer in Layers)
        {
            if (!layer.Play(state)) continue;
            playedTo = Game.Clock.GameSeconds;
            ShowPose();
            return;
        }
    }

    /// <summary>Goes back to the first states; parameters stay.</summary>
    public void ResetToStart() => Start();

    /// <summary>Advances by hand, and raises all events that are passed.</summary>
    public void Advance(double seconds)
    {
        foreach (var layer in Layers) layer.Advance(seconds);
        ShowPose();
    }

    void IAnimated.Animate(double now)
    {
        var seconds = now - playedTo;
        playedTo = now;
        if (Enabled) Advance(seconds);
    }

    protected override void OnEnabled()
    {
        Game.Animators.Add(this);
        playedTo = Game.Clock.GameSeconds;
        if (!KeepState || !started) Start();
    }

    protected override void OnDisabled() => Game.Animators.Remove(this);

    void Start()
    {
        started = true;
        playedTo = Game.Clock.GameSeconds;
        foreach (var layer in Layers) layer.Restart();
        ShowPose();
    }

    void ShowPose()
    {
        posed ??= new PosedObject(Object);
        foreach (var layer in Layers) layer.Pose(posed);
        posed.Apply();
        Notices.Tell();
    }

    PlayedLayer Played(MachineLayer layer) => new(layer, parameters, Notices);
}
