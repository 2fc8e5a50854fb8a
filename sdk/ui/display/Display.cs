namespace Kestrune.SafeArea;

/// <summary>The screen in pixels, and how far its edges are from what is surely seen.</summary>
public readonly record struct Display(int topOffset, int rightOffset, int bottomOffset, int leftOffset, int width, int height);
