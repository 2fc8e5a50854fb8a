/*
 * Accepts every call without vibrating, so callers need no special case for such devices. Shapes
 * can still be composed, with a builder that ignores its steps.
 */
namespace KestRune.HapticFeedback;

/// <summary>For devices that cannot vibrate, such as a desktop.</summary>
public sealed class NoFeedback : IHapticFeedback
{
    /// <summary>
    /// It has no state, so one instance serves every shape.
    /// </summary>
    readonly EmptyShape nothing = new();

    public bool HapticFeedbackEnabled
    {
        get => false;
        // The value is not stored: the getter stays false, and the switch in FeedbackUtils keeps
        // its value.
        set => Logger.LogWarning($"[RORIDU][Haptic] Setting haptics to {value}, but feedback is not supported");
    }

    public bool IsHapticSupported => false;

    public bool IsHapticAmplitudeSupported => false;

    public bool IsHapticUiSupported => false;

    public void Trigger(HapticType type)
    {
    }

    public void TriggerRaw(int duration, float scale)
    {
    }

    public void TriggerShape(IHapticShape shape)
    {
    }

    public void StopAll()
    {
    }

    public IShapeBuilder BuildNewShape() => nothing;
}
