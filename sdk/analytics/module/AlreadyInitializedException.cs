namespace Kestrune.Analytics;

/// <summary>A component was added after the module had started.</summary>
public sealed class AlreadyInitializedException : Exception;
