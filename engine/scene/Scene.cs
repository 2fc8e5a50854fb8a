namespace Engine;

/// <summary>A set of objects that is loaded and unloaded as a whole. The first scene stays for ever; a table is loaded beside it.</summary>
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

    /// <summary>
    /// Adds a tree to this scene, which starts its components. One that is already in a scene is moved here and keeps its place in the
    /// world.
    /// </summary>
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
