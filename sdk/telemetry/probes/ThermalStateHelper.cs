namespace Kestrune.Telemetry.Helpers;

/// <summary>How hot the machine is, from 0 (cool) to 6 (about to shut down); -1 when that is not known.</summary>
public sealed class ThermalStateHelper
{
    readonly ThermalStatusAndroidProxy proxy = new();

    public void SetEnabled(bool enable) => proxy.SetEnabled(enable);

    public int GetThermalState() => proxy.GetThermalState();

    public void SubscribeToChanges(Action<int> callback) => proxy.Subscribe(callback);

    public void UnsubscribeToChanges(Action<int> callback) => proxy.Unsubscribe(callback);
}
