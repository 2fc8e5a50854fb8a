namespace KestRune.UI;

/// <summary>For screens that need to be told nothing. They are opened without one, so theirs is null.</summary>
public sealed class EmptyIntent;
