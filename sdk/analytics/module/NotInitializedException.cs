namespace Kestrune.Analytics;

/// <summary>An event was sent before the module had started.</summary>
public sealed class NotInitializedException : Exception;
