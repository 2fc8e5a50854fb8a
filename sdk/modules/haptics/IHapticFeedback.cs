namespace KestRune.HapticFeedback;

/// <summary>Makes the device vibrate.</summary>
public interface IHapticFeedback
{
    bool HapticFeedbackEnabled { get; set; }

    bool IsHapticSupported { get; }

    bool IsHapticAmplitudeSupported { get; }

    bool IsHapticUiSupported { get; }

    void Trigger(HapticType type);

    /// <param name="duration">In milliseconds.</param>
    /// <param name="scale">From 0 to 1.</param>
    void TriggerRaw(int duration, float scale);

    void TriggerShape(IHapticShape shape);

    void StopAll();

    /// <summary>There is one builder only: register a shape before anything else is built or triggered.</summary>
    IShapeBuilder BuildNewShape();
}
