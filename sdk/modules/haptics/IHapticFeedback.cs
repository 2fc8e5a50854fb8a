namespace KestRune.HapticFeedback;

/// <summary>Lets the device be felt.</summary>
public interface IHapticFeedback
{
    bool IsHapticSupported { get; }

    bool HapticFeedbackEnabled { get; set; }

    void Trigger(HapticType type);

    void StopAll();

    IShapeBuilder BuildNewShape();
}
