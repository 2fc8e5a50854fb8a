namespace Platform;

/// <summary>An event as the event service was given it.</summary>
public sealed record FirebaseEvent(string Name, IReadOnlyList<FirebaseParameter> Parameters);
