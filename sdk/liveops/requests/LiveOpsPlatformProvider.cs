namespace KestRune.LiveOps;

/// <summary>The system that this game reports everywhere, since its servers know no desktop.</summary>
public sealed class LiveOpsPlatformProvider() : PlatformProvider(Platform.Android);
