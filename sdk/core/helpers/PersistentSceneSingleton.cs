using Engine;

namespace Kestrune.Platform.Extra;

/// <summary>A component of which the game has one. It outlives its scene, and a second one destroys itself.</summary>
public abstract class PersistentSceneSingleton<T> : SceneSingleton<T>
    where T : PersistentSceneSingleton<T>
{
    protected override void OnCreated()
    {
        if (Instance.Exists())
        {
            Object.Destroy();
            return;
        }

        Instance = (T)this;
        Game.Scenes.First.Add(Object);
    }
}
