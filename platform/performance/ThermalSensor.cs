using Engine;

namespace Platform;

/// <summary>How hot the machine is. A desktop does not tell, so it stays as it starts until a test changes it.</summary>
public sealed class ThermalSensor
{
    public static readonly Answer<int> FirstStatus = new("thermal_status", "how hot the machine is, from 0 to 6; 0", () => 0);

    static readonly PerGame<ThermalSensor> sensor = new(() => new ThermalSensor());

    int status = FirstStatus.Value;
    Action<int>? listeners;

    public static ThermalSensor Open() => sensor.Value;

    public int GetThermalStatus() => status;

    /// <summary>The listener is called at once with the current status, and then on every change.</summary>
    public void AddStatusListener(Action<int> listener)
    {
        listeners += listener;
        listener(status);
    }

    public void RemoveStatusListener(Action<int> listener) => listeners -= listener;

    public void Change(int newStatus)
    {
        status = newStatus;
        listeners?.Invoke(status);
    }
}
