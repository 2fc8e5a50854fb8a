using Engine;

namespace Kestrune.Ads;

/// <summary>Plays routines on an object of the first scene, so that they outlive every table.</summary>
public sealed class RoutineHelper : IRoutineHelper, IDisposable
{
    readonly Player player = new();

    public void Init() => RunningGame.Current.Scenes.First.Add(new SceneObject("KestruneAdsRoutineHelper", player));

    public Routine StartRoutine(IEnumerator<Wait?> routine) => player.StartRoutine(routine);

    public void Dispose() => player.Object.Destroy();

    sealed class Player : Component;
}
