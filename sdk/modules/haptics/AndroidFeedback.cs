/*
 * Checks the stored switch before each request to vibrate and then passes it on: named haptics to
 * the UI part, raw buzzes to the builder, registered shapes to the wrapper. Raw buzzes use the
 * same builder as new shapes and reset it, so a shape must be registered before one is triggered.
 */
namespace KestRune.HapticFeedback;

/// <summary>Vibrates with the parts that the factory has chosen, unless the switch is off.</summary>
public sealed class AndroidFeedback(IAndroidNativeWrapper wrapper, BaseShapeBuilder builder, IAndroidUiHaptic uiHaptic) : IHapticFeedback
{
    public bool HapticFeedbackEnabled
    {
        get => FeedbackUtils.HapticFeedbackEnabled;
        set
        {
            FeedbackUtils.HapticFeedbackEnabled = value;
            // Runs whichever way the switch goes, so turning it off also stops a vibration under
            // way.
            StopAll();
        }
    }

    public bool IsHapticSupported => wrapper.IsHapticSupported;

    public bool IsHapticAmplitudeSupported => wrapper.IsAmplitudeSupported;

    public bool IsHapticUiSupported => uiHaptic.IsUiHapticSupported;

    public void Trigger(HapticType type)
    {
        if (HapticFeedbackEnabled) uiHaptic.TriggerHaptic(type);
    }

    public void TriggerRaw(int duration, float scale)
    {
        if (HapticFeedbackEnabled) builder.TriggerRaw(duration, scale);
    }

    public void TriggerShape(IHapticShape shape)
    {
        // Only shapes registered with the device have an id to play; others, such as an
        // EmptyShape, are ignored.
        if (HapticFeedbackEnabled && shape is NativeCachedShape known) wrapper.TriggerShape(known);
    }

    public void StopAll() => wrapper.StopVibrating();

    public IShapeBuilder BuildNewShape()
    {
        // Every caller gets the same builder, so steps left by a shape that was never registered
        // must go first.
        builder.Reset();
        return builder;
    }
}
