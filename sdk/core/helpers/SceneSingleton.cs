using Engine;

namespace Kestrune.Platform.Extra;

/// <summary>
/// A component of which a scene has one, found through <see cref="Instance"/>. That is null before the first such scene, and a
/// destroyed component after its scene has gone, so check <see cref="Existence.Exists(Component?)"/> where either can happen.
/// </summary>
public abstract class SceneSingleton<T> : Component
    where T : SceneSingleton<T>
{
    static readonly PerGame<T> instance = new(() => null!);

    public static T Instance
    {
        get => instance.Value;
        set => instance.Value = value;
    }

    protected override void OnCreated()
    {
        if (Instance.Exists()) Game.Journal.Error($"Singleton '{typeof(T).Name}' trying initialise twice!");
        Instance = (T)this;
    }
}
