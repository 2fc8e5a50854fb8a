/*
 * Subscribes to the SDK's lifecycle events on construction and raises its own in turn. The lambdas
 * look up the event at each call, so those who subscribe after construction are heard too.
 */
using Engine;
using KestRune;
using Kestrune.Telemetry.Proxy.Contracts;

namespace Kestrune.Telemetry.Proxy.Platform;

/// <summary>Passes the SDK's pauses, focus and frames on to telemetry.</summary>
public sealed class PlatformTelemetryLifecycleHelper : ITelemetryLifecycleHelper
{
    public PlatformTelemetryLifecycleHelper()
    {
        SDK.LifecycleHelper.OnApplicationFocusEvent += focused => ApplicationFocus?.Invoke(focused);
        // The SDK's event has a second argument, which the contract has no place for.
        SDK.LifecycleHelper.OnApplicationPauseEvent += (paused, _) => ApplicationPause?.Invoke(paused);
        SDK.LifecycleHelper.OnUpdate += seconds => Update?.Invoke(seconds);
    }

    public event Action<bool>? ApplicationPause;

    public event Action<bool>? ApplicationFocus;

    public event Action<float>? Update;

    public Task AsyncWaitInstruction(Wait instruction) => SDK.LifecycleHelper.AsyncYieldInstruction(instruction);
}
