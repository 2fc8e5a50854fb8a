namespace Engine;

/// <summary>
/// A named node in a tree, made of components. One that was never put into a scene is a template: it can be read and changed, but nothing
/// of it runs. <see cref="Copy"/> makes running objects from it.
/// </summary>
public sealed class SceneObject : IPlaced
{
    readonly List<Component> components = [];
    bool active = true;

    /// <summary>Makes an object that does not run yet. Add it to a scene or to a parent in one, or keep it as a template.</summary>
    public SceneObject(string name, params ReadOnlySpan<Component> components)
        : this(name, new Transform())
    {
        foreach (var component in components) Add(component);
    }

    public SceneObject(string name, Transform transform)
    {
        Name = name;
        Transform = transform;
        transform.Object = this;
    }

    public string Name { get; set; }

    public Transform Transform { get; }

    /// <summary>Which cameras see it.</summary>
    public RenderLayer Layer { get; set; }

    /// <summary>The scene that it is in; null for a template.</summary>
    public Scene? Scene { get; internal set; }

    public bool Destroyed { get; private set; }

    /// <summary>Its own active flag, regardless of its parents.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value) return;
            active = value;
            if (Scene != null && (Transform.Parent?.Object.ActiveInTree ?? true)) Scene.Callbacks.ActivityChanged(this);
        }
    }

    /// <summary>Active, and so are all its parents.</summary>
    public bool ActiveInTree => active && !Destroyed && (Transform.Parent?.Object.ActiveInTree ?? true);

    public IReadOnlyList<Component> Components => components;

    /// <summary>Makes an object and adds it to the active scene.</summary>
    public static SceneObject Create(string name, params ReadOnlySpan<Component> components)
    {
        var made = new SceneObject(name, components);
        RunningGame.Current.Scenes.Active.Add(made);
        return made;
    }

    public T Add<T>() where T : Component, new() => Add(new T());

    public T Add<T>(T component) where T : Component
    {
        component.Object = this;
        components.Add(component);
        component.AddNeeded();
        Scene?.Callbacks.ComponentAdded(component);
        return component;
    }

    /// <summary>Adds a child, which keeps its local position.</summary>
    public SceneObject Add(SceneObject child)
    {
        child.Transform.SetParent(Transform, keepPlace: false);
        return child;
    }

    /// <summary>The first component of this kind; interfaces count too.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in components)
        {
            if (component is T found && !component.Destroyed) return found;
        }

        return null;
    }

    /// <summary>The first component of this kind here or above.</summary>
    public T? GetAbove<T>() where T : class => Get<T>() ?? Transform.Parent?.Object.GetAbove<T>();

    /// <summary>Whether this is that object or lies below it.</summary>
    internal bool IsWithin(SceneObject? outer) => this == outer || (Transform.Parent?.Object.IsWithin(outer) ?? false);

    /// <summary>All components of this kind here and below, from the top down.</summary>
    public List<T> GetBelow<T>(bool alsoInactive = true) where T : class
    {
        var found = new List<T>();
        Collect(this, found, alsoInactive);
        return found;
    }

    /// <summary>The first object of that name here or below.</summary>
    public SceneObject? Find(string name)
    {
        if (Name == name) return this;
        foreach (var child in Transform.ChildList)
        {
            if (!child.Object.Destroyed && child.Object.Find(name) is { } found) return found;
        }

        return null;
    }

    /// <summary>
    /// Copies the whole tree below <paramref name="parent"/>, or else into the active scene. References inside the tree point into the
    /// copy.
    /// </summary>
    public SceneObject Copy(Transform? parent = null)
    {
        var copy = TreeCopy.Of(this);
        if (parent == null) RunningGame.Current.Scenes.Active.Add(copy);
        else copy.Transform.SetParent(parent, keepPlace: false);
        return copy;
    }

    /// <summary>A copy that does not run yet, to be changed before it is put into a scene.</summary>
    public SceneObject CopyAsTemplate() => TreeCopy.Of(this);

    /// <summary>The object stops existing at once; its components are told at the end of the frame.</summary>
    public void Destroy()
    {
        if (Destroyed) return;
        MarkDestroyed();
        if (Scene != null) Scene.Callbacks.Destroy(this);
        else Transform.Leave();
    }

    /// <summary>Destroys it before this call returns. Only for clearing up, since it breaks any loop over objects that is under way.</summary>
    public void DestroyNow()
    {
        if (!Destroyed) MarkDestroyed();
        if (Scene != null) Scene.Callbacks.Finish(this);
        else Transform.Leave();
    }

    internal void Dropped(Component component)
    {
        if (Scene != null) Scene.Callbacks.Destroy(component);
        else components.Remove(component);
    }

    internal void Forget(Component component) => components.Remove(component);

    internal void Adopt(Component component)
    {
        component.Object = this;
        components.Add(component);
    }

    internal void MarkDestroyed()
    {
        Destroyed = true;
        foreach (var child in Transform.ChildList)
        {
            if (!child.Object.Destroyed) child.Object.MarkDestroyed();
        }
    }

    static void Collect<T>(SceneObject from, List<T> found, bool alsoInactive) where T : class
    {
        if (from.Destroyed || (!alsoInactive && !from.active)) return;
        foreach (var component in from.components)
        {
            if (component is T match && !component.Destroyed) found.Add(match);
        }

        foreach (var child in from.Transform.ChildList) Collect(child.Object, found, alsoInactive);
    }
}
