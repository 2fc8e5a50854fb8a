using Engine;

namespace Kestrune.Telemetry.Proxy.Contracts;

/// <summary>Tells telemetry of pauses, focus and frames.</summary>
public interface ITelemetryLifecycleHelper
{
    event Action<bool>? ApplicationPause;

    event Action<bool>? ApplicationFocus;

    /// <summary>Every frame, with the seconds since the last one.</summary>
    event Action<float>? Update;

    Task AsyncWaitInstruction(Wait instruction);
}
