using Engine;

namespace KestRune.Zendesk;

/// <summary>Plays routines for whoever has no object of its own.</summary>
public sealed class RoutineRunner : Component
{
    public Routine Launch(IEnumerator<Wait?> routine) => StartRoutine(routine);
}
