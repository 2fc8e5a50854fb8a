using Kestrune.Logging;
using Platform;

namespace Kestrune.Ads;

/// <summary>Holds requests back while the game uses too much memory.</summary>
public sealed class RequestThrottler : IRequestThrottler
{
    /// <summary>In mebibytes; 0 or less for no limit.</summary>
    public float Threshold { get; set; } = -1;

    public bool ShouldThrottle()
    {
        var used = MachineMemory.UsedByGame.Value >> 20;
        Log.Logger.Verbose?.Log($"[RORIDU][Ads] Throttling current memory check: {used}");
        var throttle = Threshold > 0 && Threshold < used;
        if (throttle) Log.Info($"[RORIDU][Ads] Throttling request due to current memory {used} exceeding limit {Threshold}");
        return throttle;
    }
}
