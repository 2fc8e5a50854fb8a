using Engine;

namespace Kestrune.Ads;

/// <summary>Plays the routines of the ads, which live outside any scene.</summary>
public interface IRoutineHelper
{
    void Init();

    Routine StartRoutine(IEnumerator<Wait?> routine);
}
