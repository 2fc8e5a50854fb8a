namespace KestRune.UI.DebugElements;

/// <summary>One of the views that share a row.</summary>
interface IElementView
{
    /// <summary>Puts it away until a model is shown on it again.</summary>
    void Hide();
}
