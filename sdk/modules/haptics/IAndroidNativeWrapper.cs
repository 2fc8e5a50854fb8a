namespace KestRune.HapticFeedback;

/// <summary>The device's vibrator.</summary>
public interface IAndroidNativeWrapper
{
    bool IsHapticSupported { get; }

    bool IsAmplitudeSupported { get; }

    string Manufacturer { get; }

    int ApiLevel { get; }

    /// <summary>The id by which the shape is played.</summary>
    int RegisterShape(AndroidShapeContainer shape);

    void Trigger(HapticType type);

    void TriggerShape(int id);

    void TriggerRaw(AndroidShapeContainer shape);

    void StopVibrating();
}
