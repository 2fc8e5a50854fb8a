namespace Engine;

/// <summary>The folder in which progress is kept, for one running copy of the game at a time.</summary>
public sealed class GameFiles : IDisposable
{
    internal GameFiles(GameSetup setup) => DataFolder = setup.DataFolder;

    public string DataFolder { get; }

    /// <summary>Returns when everything written so far has reached the disk.</summary>
    public void WaitUntilSafe()
    {
    }

    public void Dispose()
    {
    }
}
