/*
 * Leads components from creation to destruction, with the flags in each component's Stage keeping
 * a call from being made twice. Waking an object creates and enables its components, and Register
 * queues new ones in toStart. StartNew starts those and puts them on the frame lists, which Run
 * walks. Destroy only queues; FinishDestroyed later makes the closing calls. What a component
 * throws is logged, and the work goes on.
 */
using System.Reflection;

namespace Engine;

/// <summary>Makes the life-cycle calls on components, in order, and keeps the lists of those that want the frame's calls.</summary>
sealed class LifeCallbacks
{
    static readonly LifeCall[] FrameCalls = [LifeCall.FixedStep, LifeCall.Update, LifeCall.LateUpdate];

    /// <summary>These reach every component of an active object, also one that is not enabled or has not started yet.</summary>
    static readonly LifeCall[] GameCalls =
        [LifeCall.Paused, LifeCall.Resumed, LifeCall.FocusLost, LifeCall.FocusGained, LifeCall.Quit];

    readonly RunningGame game;
    readonly Dictionary<LifeCall, FrameList> lists = [];
    readonly Dictionary<Type, (LifeCall[] Frame, LifeCall[] Game)> wantedCalls = [];
    /// <summary>
    /// May hold a component twice, if it was switched off and on before its start.
    /// </summary>
    readonly List<Component> toStart = [];
    readonly List<SceneObject> dyingObjects = [];
    readonly List<Component> dyingComponents = [];

    public LifeCallbacks(RunningGame game)
    {
        this.game = game;
        foreach (var call in FrameCalls.Concat(GameCalls)) lists[call] = new FrameList(call, game.Journal);
    }

    /// <summary>
    /// Only frame calls and game calls have a list; any other value throws.
    /// </summary>
    public void Run(LifeCall call) => lists[call].Run();

    /// <summary>Called when an object has entered a scene or has got another parent.</summary>
    public void Moved(SceneObject moved, Scene scene)
    {
        // The scene comes first, because callbacks run by Wake may set Enabled, which needs
        // Object.Scene.
        if (moved.Scene != scene) SetScene(moved, scene);
        ActivityChanged(moved);
    }

    public void ActivityChanged(SceneObject changed)
    {
        if (changed.ActiveInTree) Wake(changed);
        else Sleep(changed);
    }

    public void ComponentAdded(Component component)
    {
        // Nothing is lost here: Wake creates and enables the component once its object becomes
        // active.
        if (!component.Object.ActiveInTree) return;
        Create(component);
        Enable(component);
    }

    public void FrameCallsChanged(Component component)
    {
        if (component.Enabled) Register(component);
        else Unregister(component);
    }

    /// <summary>Starts what was made or switched on since the last time, in that order.</summary>
    public void StartNew()
    {
        // Count is read anew each time, so what an OnStart adds to the queue is started in this
        // same pass.
        for (var i = 0; i < toStart.Count; i++)
        {
            var component = toStart[i];
            // Skips duplicates and whatever is inactive by now. An inactive one queues again
            // through Register when it is switched back on.
            if (component.Stage.HasFlag(LifeStage.Started) || !component.ActiveAndEnabled) continue;
            component.Stage |= LifeStage.Started;
            Call(component, LifeCall.Start);
            // OnStart may have switched the component off or destroyed it.
            if (component.ActiveAndEnabled) Register(component);
        }

        toStart.Clear();
    }

    public void Destroy(SceneObject dying) => dyingObjects.Add(dying);

    public void Destroy(Component dying) => dyingComponents.Add(dying);

    /// <summary>Ends what was destroyed in this frame.</summary>
    public void FinishDestroyed()
    {
        // An index loop, because OnDisabled and OnDestroyed may queue more while it runs.
        for (var i = 0; i < dyingComponents.Count; i++)
        {
            Finish(dyingComponents[i]);
            dyingComponents[i].Object.Forget(dyingComponents[i]);
        }

        dyingComponents.Clear();
        for (var i = 0; i < dyingObjects.Count; i++)
        {
            Finish(dyingObjects[i]);
        }

        dyingObjects.Clear();
    }

    public void Finish(SceneObject dying)
    {
        // Already finished, for example a child whose parent came earlier in the queue: SetScene
        // cleared the scene of the whole subtree.
        if (dying.Scene == null) return;
        // The whole subtree is disabled before the first OnDestroyed. The scene is cleared last,
        // so these callbacks can still use it.
        Sleep(dying);
        End(dying);
        dying.Transform.Leave();
        SetScene(dying, null);
    }

    void End(SceneObject dying)
    {
        // Walks copies, since callbacks may change the components and children.
        foreach (var component in dying.Components.ToArray()) Finish(component);
        foreach (var child in dying.Transform.Children.ToArray()) End(child.Object);
    }

    void Finish(Component dying)
    {
        Disable(dying);
        // A component whose object was never active was not created, so it gets no destroyed call
        // either.
        if (!dying.Stage.HasFlag(LifeStage.Created)) return;
        dying.Stage = LifeStage.None;
        Call(dying, LifeCall.Destroyed);
    }

    void Wake(SceneObject woken)
    {
        // Two passes, so that the whole subtree has been created before the first OnEnabled runs.
        ForEach(woken, Create);
        ForEach(woken, Enable);
    }

    void Sleep(SceneObject sleeping)
    {
        foreach (var component in sleeping.Components.ToArray()) Disable(component);
        foreach (var child in sleeping.Transform.Children.ToArray()) Sleep(child.Object);
    }

    static void ForEach(SceneObject top, Action<Component> act)
    {
        // Checked again at each level, because a callback may have switched this part off
        // meanwhile.
        if (!top.ActiveInTree) return;
        foreach (var component in top.Components.ToArray()) act(component);
        foreach (var child in top.Transform.Children.ToArray()) ForEach(child.Object, act);
    }

    void Create(Component component)
    {
        if (component.Stage.HasFlag(LifeStage.Created) || component.Destroyed) return;
        // Set before the call, so that a callback that wakes the object again does not create the
        // component twice.
        component.Stage |= LifeStage.Created;
        Call(component, LifeCall.Created);
    }

    void Enable(Component component)
    {
        // A component created a moment ago may have switched its own object off, or something above it.
        if (component.Stage.HasFlag(LifeStage.Enabled) || component.Destroyed || !component.Object.ActiveInTree) return;
        // This stage follows the object's activity, not the component's Enabled property: one with
        // Enabled false still gets OnEnabled, but no frame calls.
        component.Stage |= LifeStage.Enabled;
        foreach (var call in WantedCalls(component).Game) lists[call].Add(component);
        if (component.Enabled) Register(component);
        Call(component, LifeCall.Enabled);
    }

    void Disable(Component component)
    {
        if (!component.Stage.HasFlag(LifeStage.Enabled)) return;
        component.Stage &= ~LifeStage.Enabled;
        foreach (var call in WantedCalls(component).Game) lists[call].Remove(component);
        // Leaves the Started flag alone, so a component that is woken again does not start a
        // second time.
        Unregister(component);
        game.Routines.EndOf(component);
        Call(component, LifeCall.Disabled);
    }

    /// <summary>
    /// Stage goes from 1 (created) to 3 (enabled), 7 (started) and 15 (in frame). Disabling leaves
    /// 5; waking makes it 7, and this method then goes straight to 15 without the queue.
    /// </summary>
    void Register(Component component)
    {
        if (!component.Stage.HasFlag(LifeStage.Started))
        {
            toStart.Add(component);
            return;
        }

        if (component.Stage.HasFlag(LifeStage.InFrame)) return;
        component.Stage |= LifeStage.InFrame;
        foreach (var call in WantedCalls(component).Frame) lists[call].Add(component);
    }

    void Unregister(Component component)
    {
        if (!component.Stage.HasFlag(LifeStage.InFrame)) return;
        component.Stage &= ~LifeStage.InFrame;
        foreach (var call in WantedCalls(component).Frame) lists[call].Remove(component);
    }

    static void SetScene(SceneObject moved, Scene? scene)
    {
        moved.Scene = scene;
        foreach (var child in moved.Transform.ChildList) SetScene(child.Object, scene);
    }

    void Call(Component component, LifeCall call)
    {
        try
        {
            component.Call(call);
        }
        catch (Exception error)
        {
            game.Journal.Exception(error);
        }
    }

    // Most components override few callbacks or none, so each type is inspected once for those that it has.
    (LifeCall[] Frame, LifeCall[] Game) WantedCalls(Component component)
    {
        var type = component.GetType();
        if (wantedCalls.TryGetValue(type, out var wanted)) return wanted;
        // Paused and Resumed share OnPaused, so overriding it joins both lists; the same holds for
        // the two focus calls and OnFocused.
        return wantedCalls[type] = (
            FrameCalls.Where(call => Overrides(type, call)).ToArray(),
            GameCalls.Where(call => Overrides(type, call)).ToArray());
    }

    /// <summary>
    /// Builds the method's name from the enum's, as FixedStep gives OnFixedStep, so the two must be
    /// renamed together. An override is recognised by its declaring type, which is then no longer
    /// Component.
    /// </summary>
    static bool Overrides(Type type, LifeCall call)
    {
        (string Name, Type[] Parameters) method = call switch
        {
            LifeCall.Paused or LifeCall.Resumed => ("OnPaused", [typeof(bool)]),
            LifeCall.FocusLost or LifeCall.FocusGained => ("OnFocused", [typeof(bool)]),
            _ => ($"On{call}", []),
        };
        var found = type.GetMethod(method.Name, BindingFlags.Instance | BindingFlags.NonPublic, method.Parameters);
        return found!.DeclaringType != typeof(Component);
    }
}
