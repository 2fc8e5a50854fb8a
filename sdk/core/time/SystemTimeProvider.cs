namespace Kestrune.Time;

/// <summary>The time provider that reads the game's own clock.</summary>
public sealed class SystemTimeProvider : TimeProvider;
