namespace Engine;

/// <summary>What a script does to the window itself; all else goes through the game's input.</summary>
public interface IScriptWindow
{
    /// <summary>In pixels of the picture.</summary>
    void Resize(int width, int height);

    /// <summary>Hides the window now and shows it again after that time. The game gets no frames meanwhile.</summary>
    void Hide(TimeSpan time);

    /// <summary>Keeps what is shown as a PNG file.</summary>
    void SavePicture(string file);
}
