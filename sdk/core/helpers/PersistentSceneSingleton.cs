using Engine;

namespace Kestrune.Platform.Extra;

/// <summary>A component of which the game has one. It outlives its scene, and a second one takes itself away.</summary>
public abstract class PersistentSceneSingleton<T> : Component
    where T : PersistentSceneSingleton<T>
{
    static readonly PerGame<T> instance = new(() => null!);

    public static T Instance
    {
        get => instance.Value;
        set => instance.Value = value;
    }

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
