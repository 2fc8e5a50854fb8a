namespace Engine;

/// <summary>The loaded scenes, and the plans from which others can be loaded by name.</summary>
public sealed class Scenes
{
    readonly RunningGame game;
    readonly List<Scene> loaded = [];
    readonly Dictionary<string, Func<IEnumerable<SceneObject>>> plans = [];

    internal Scenes(RunningGame game)
    {
        this.game = game;
        Callbacks = new LifeCallbacks(game);
        First = new Scene("First", Callbacks);
        Active = First;
        loaded.Add(First);
    }

    /// <summary>Never unloaded; what lives here lives as long as the game.</summary>
    public Scene First { get; }

    /// <summary>Where objects without a parent are made.</summary>
    public Scene Active { get; set; }

    public IReadOnlyList<Scene> Loaded => loaded;

    internal LifeCallbacks Callbacks { get; }

    public void Plan(string name, Func<IEnumerable<SceneObject>> build) => plans[name] = build;

    public bool CanLoad(string name) => plans.ContainsKey(name);

    /// <summary>Loads a scene beside the others. Its objects are created in the next frame, and the task ends in the frame after.</summary>
    public async Task<Scene> Load(string name)
    {
        if (!plans.TryGetValue(name, out var build))
        {
            throw new ArgumentException($"There is no scene \"{name}\": give its plan to Scenes.Plan first.");
        }

        await game.Clock.NextFrame();
        var scene = new Scene(name, Callbacks);
        loaded.Add(scene);
        var before = Active;
        Active = scene;
        try
        {
            foreach (var root in build()) scene.Add(root);
        }
        finally
        {
            Active = before;
        }

        await game.Clock.NextFrame();
        return scene;
    }

    /// <summary>Ends a scene; when the task ends, all its objects have been told.</summary>
    public async Task Unload(Scene scene)
    {
        if (scene == First) throw new InvalidOperationException("The first scene stays as long as the game runs.");
        await game.Clock.NextFrame();
        foreach (var root in scene.Roots.ToArray()) root.Destroy();
        if (Active == scene) Active = First;
        loaded.Remove(scene);
        await game.Clock.NextFrame();
    }

    /// <summary>The first object of that name in any scene, switched off or not.</summary>
    public SceneObject? Find(string name)
    {
        foreach (var scene in loaded)
        {
            foreach (var root in scene.Roots)
            {
                if (!root.Destroyed && root.Find(name) is { } found) return found;
            }
        }

        return null;
    }

    /// <summary>All components of this kind in all scenes, those on objects that are switched off left out unless asked for.</summary>
    public List<T> All<T>(bool alsoInactive = false) where T : class
    {
        var found = new List<T>();
        foreach (var scene in loaded)
        {
            foreach (var root in scene.Roots)
            {
                if (alsoInactive || root.Active) found.AddRange(root.GetBelow<T>(alsoInactive));
            }
        }

        return found;
    }

    public T? FindFirst<T>() where T : class => All<T>().FirstOrDefault();
}
