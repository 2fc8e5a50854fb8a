namespace KestRune.UI.DebugElements;

/// <summary>A row of a developer screen: a caption, a value, and what to do when the player changes it.</summary>
public interface IElementModel;
