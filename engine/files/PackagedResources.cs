namespace Engine;

/// <summary>The files that come with the game, by name.</summary>
public sealed class PackagedResources
{
    internal PackagedResources(string folder) => Folder = folder;

    public string Folder { get; }
}
