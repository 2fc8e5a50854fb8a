/*
 * Turns the pause, focus and frame callbacks of a scene component into events and durations for
 * services that live outside a scene. Init adds the component, and its callbacks then drive Pause,
 * Focus and OnUpdate. Routines run on that same component, so before Init no event comes and
 * StartRoutine returns null.
 */
using Engine;

namespace KestRune;

/// <inheritdoc/>
public sealed class AppLifecycleHelper : IAppLifecycleHelper
{
    float totalPauseTime;
    TimeSpan? pausedAt;
    TimeSpan? unfocusedAt;
    SceneObjectHelper? helper;

    public event Action<bool, float>? OnApplicationPauseEvent;

    public event Action<bool>? OnApplicationFocusEvent;

    public event Action<float>? OnUpdate;

    public float TotalPauseTime => totalPauseTime + TimeFromLastPause();

    public float TimeFromLastUnfocus => SecondsSince(unfocusedAt);

    // The time since the start, since the time of day may be changed while the game is paused.
    static TimeSpan Now => RunningGame.Current.Clock.SinceStart;

    public void Init(SceneObject sceneObject) => helper = sceneObject.Add(new SceneObjectHelper(this));

    public float TimeFromLastPause() => SecondsSince(pausedAt);

    public async Task AsyncYieldInstruction(Wait instruction)
    {
        var over = new Completion();
        // Awaits only when the routine has started; otherwise nothing would ever complete the
        // task, and the caller would hang.
        if (StartRoutine(WaitFor(instruction, over)) != null) await over.Task;
    }

    public Routine? StartRoutine(IEnumerator<Wait?> routine) => helper.Exists() ? helper.StartRoutine(routine) : null;

    static float SecondsSince(TimeSpan? time) => time is { } start ? (float)(Now - start).TotalSeconds : 0;

    static IEnumerator<Wait?> WaitFor(Wait instruction, Completion over)
    {
        yield return instruction;
        over.Complete();
    }

    void Pause(bool paused)
    {
        // Read before pausedAt changes, since clearing it makes the result 0. Paused at 10 s and
        // back at 25 s, the length is 15, which goes into the total and to subscribers.
        var length = TimeFromLastPause();
        pausedAt = paused ? Now : null;
        if (!paused) totalPauseTime += length;
        OnApplicationPauseEvent?.Invoke(paused, length);
    }

    void Focus(bool hasFocus)
    {
        if (!hasFocus) unfocusedAt = Now;
        OnApplicationFocusEvent?.Invoke(hasFocus);
    }

    sealed class SceneObjectHelper(AppLifecycleHelper parent) : Component
    {
        protected override void OnPaused(bool paused) => parent.Pause(paused);

        protected override void OnFocused(bool focused) => parent.Focus(focused);

        protected override void OnUpdate() => parent.OnUpdate?.Invoke(Game.Clock.RealFrameSeconds * Game.Clock.Scale);
    }
}
