namespace Engine;

/// <summary>A part of the world that comes and goes as a whole. The first one stays for ever; a table is another, beside it.</summary>
public sealed class Scene
{
    readonly List<SceneObject> roots = [];

    internal Scene(string name, LifeCallbacks callbacks)
    {
        Name = name;
        Callbacks = callbacks;
    }

    public string Name { get; }

    public IReadOnlyList<SceneObject> Roots => roots;

    internal LifeCallbacks Callbacks { get; }

    /// <summary>Brings a tree to life; or, if it lives already, moves it here with its place kept, away from its parent.</summary>
    public SceneObject Add(SceneObject arriving)
    {
        arriving.Transform.SetParent(null);
        arriving.Scene?.Forget(arriving);
        roots.Add(arriving);
        Callbacks.Moved(arriving, this);
        return arriving;
    }

    internal void Forget(SceneObject leaving) => roots.Remove(leaving);

    internal void Welcome(SceneObject root)
    {
        if (!roots.Contains(root)) roots.Add(root);
    }
}
