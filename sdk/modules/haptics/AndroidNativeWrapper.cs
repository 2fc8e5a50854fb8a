/*
 * Passes requests on to HapticHelper and tells what the device can do. Only the two capability
 * checks look at the API level; the other calls go straight to the helper. The factory therefore
 * asks IsHapticSupported first and builds nothing on this wrapper if the answer is no.
 */
using Kestrune.Logging;
using Platform;

namespace KestRune.HapticFeedback;

/// <summary>Reaches the vibrator through the system's helper, which old systems lack.</summary>
public sealed class AndroidNativeWrapper : IAndroidNativeWrapper
{
    public const int MinHapticApiLevel = 26;

    /// <summary>
    /// The level is checked first, so below 26 the helper is not asked at all.
    /// </summary>
    public bool IsHapticSupported => HasContext() && HapticHelper.HasVibrator.Value;

    public bool IsAmplitudeSupported => HasContext() && HapticHelper.HasAmplitudeControl.Value;

    public string Manufacturer => HapticHelper.Manufacturer.Value;

    public int ApiLevel { get; } = SystemVersion.ApiLevel.Value;

    /// <summary>
    /// The spreads copy the lists, so the builder can clear its container as soon as this returns.
    /// </summary>
    public int RegisterShape(AndroidShapeContainer shape) => HapticHelper.RegisterShape([.. shape.Timings], [.. shape.Amplitudes]);

    public void Trigger(HapticType type) => HapticHelper.Trigger((int)type);

    public void TriggerShape(int id) => HapticHelper.TriggerShape(id);

    public void TriggerRaw(AndroidShapeContainer shape) => HapticHelper.TriggerRaw([.. shape.Timings], [.. shape.Amplitudes]);

    public void StopVibrating() => HapticHelper.StopVibrating();

    /// <summary>
    /// Logs an error at each failed check, not just at the first.
    /// </summary>
    bool HasContext()
    {
        if (ApiLevel < MinHapticApiLevel) Log.Error("[RORIDU][Haptic] Context is null");
        return ApiLevel >= MinHapticApiLevel;
    }
}
