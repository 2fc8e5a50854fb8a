namespace KestRune;

/// <summary>A drawing that a tester can make: the directions of its strokes, in order.</summary>
public sealed record DebugGestureSymbol(string Name, GestureDirection[] Gestures);
