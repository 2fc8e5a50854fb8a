namespace KestRune.UI;

/// <summary>The intent of screens that need no arguments. They are opened without one, so theirs is null.</summary>
public sealed class EmptyIntent;
