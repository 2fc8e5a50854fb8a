using Engine;

namespace KestRune;

/// <summary>Tells services, which live outside any scene, when the game is put aside, comes back and draws a frame.</summary>
public interface IAppLifecycleHelper
{
    /// <summary>True when the game is put aside; false when it comes back, with the seconds that it was away.</summary>
    event Action<bool, float>? OnApplicationPauseEvent;

    event Action<bool>? OnApplicationFocusEvent;

    /// <summary>Every frame, with the seconds of the game's own time since the last one.</summary>
    event Action<float>? OnUpdate;

    /// <summary>Seconds that this run of the game was put aside for, a pause that still lasts included.</summary>
    float TotalPauseTime { get; }

    /// <summary>Seconds since the focus was last lost, whether or not it has come back; 0 when it never was.</summary>
    float TimeFromLastUnfocus { get; }

    /// <summary>Ends when the wait is over.</summary>
    Task AsyncYieldInstruction(Wait instruction);

    /// <summary>Plays a routine for as long as the game runs. Before the SDK has started there is nobody to play it.</summary>
    Routine? StartRoutine(IEnumerator<Wait?> routine);
}
