/*
 * Relays the system's thermal status to subscribers while a sensor is held. SetEnabled opens and
 * drops the sensor, and Raise is the one listener it registers, so subscribers stay in this
 * class's own event and survive switching off and on.
 */
using Platform;

namespace Kestrune.Telemetry.Helpers;

/// <summary>Listens to the system's thermal status, while it is switched on.</summary>
public sealed class ThermalStatusAndroidProxy
{
    const int LastApiLevelWithout = 28;

    ThermalSensor? thermalStatusObject;

    event Action<int>? OnThermalStatusChanged;

    public static bool IsThermalStatusSupported() => SystemVersion.ApiLevel.Value > LastApiLevelWithout;

    public void SetEnabled(bool enable)
    {
        if (!IsThermalStatusSupported()) return;
        if (enable)
        {
            // If opening fails, the field stays null and the next call to enable tries again.
            thermalStatusObject ??= Probe.Ask("ThermalStatus initialization", ThermalSensor.Open, null);
            thermalStatusObject?.AddStatusListener(Raise);
        }
        else
        {
            thermalStatusObject?.RemoveStatusListener(Raise);
            thermalStatusObject = null;
        }
    }

    /// <summary>
    /// Gives -1 while no sensor is held, be it switched off, unsupported or not opened.
    /// </summary>
    public int GetThermalState() => thermalStatusObject?.GetThermalStatus() ?? -1;

    public void Subscribe(Action<int> callback) => OnThermalStatusChanged += callback;

    public void Unsubscribe(Action<int> callback) => OnThermalStatusChanged -= callback;

    void Raise(int status) => OnThermalStatusChanged?.Invoke(status);
}
