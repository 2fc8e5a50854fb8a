namespace Engine;

/// <summary>Groups of things that a camera shows or leaves out. The names are given by the game.</summary>
public readonly record struct RenderLayer(int Number)
{
    static readonly PerGame<List<string>> Names = new(() => ["Default"]);

    /// <summary>The layer of that name; the first use of a name makes it.</summary>
    public static RenderLayer Named(string name)
    {
        var names = Names.Value;
        var number = names.IndexOf(name);
        if (number >= 0) return new(number);
        names.Add(name);
        return new(names.Count - 1);
    }
}
