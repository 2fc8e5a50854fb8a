namespace Kestrune.Telemetry.Helpers;

/// <summary>When the game was last killed for lack of memory; 0 for never, or when that is not known.</summary>
public sealed class LMKsHelper
{
    readonly LMKsAndroidProxy proxy = new();

    public long GetLastLowMemoryExitTimestamp() => proxy.GetLastLowMemoryExitTimestamp();
}
