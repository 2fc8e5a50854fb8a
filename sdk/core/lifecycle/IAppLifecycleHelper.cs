using Engine;

namespace KestRune;

/// <summary>Tells services, which live outside any scene, when the game is paused, comes back and plays a frame.</summary>
public interface IAppLifecycleHelper
{
    /// <summary>Raised with true when the game is paused; with false and the seconds away when it comes back.</summary>
    event Action<bool, float>? OnApplicationPauseEvent;

    event Action<bool>? OnApplicationFocusEvent;

    /// <summary>Every frame, with the seconds of the game's own time since the last one.</summary>
    event Action<float>? OnUpdate;

    /// <summary>The seconds that this run has been paused, including a pause that still lasts.</summary>
    float TotalPauseTime { get; }

    /// <summary>Seconds since the focus was last lost, whether or not it has come back; 0 when it never was.</summary>
    float TimeFromLastUnfocus { get; }

    /// <summary>Ends when the wait is over.</summary>
    Task AsyncYieldInstruction(Wait instruction);

    /// <summary>Plays a routine for as long as the game runs. Null before the SDK has started.</summary>
    Routine? StartRoutine(IEnumerator<Wait?> routine);
}
