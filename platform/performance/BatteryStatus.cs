namespace Platform;

/// <summary>Whether the battery is being charged.</summary>
public enum BatteryStatus
{
    Unknown,
    Charging,
    Discharging,
    NotCharging,
    Full,
}
