namespace Kestrune.SafeArea;

/// <summary>The screen's size and its safe-area margins, in pixels.</summary>
public readonly record struct Display(int topOffset, int rightOffset, int bottomOffset, int leftOffset, int width, int height);
