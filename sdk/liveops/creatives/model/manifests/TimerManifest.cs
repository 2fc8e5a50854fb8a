namespace KestRune.LiveOps;

/// <summary>Describes a timer.</summary>
public sealed class TimerManifest : BaseElementManifest;
