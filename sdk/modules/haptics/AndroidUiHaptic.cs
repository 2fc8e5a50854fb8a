namespace KestRune.HapticFeedback;

/// <summary>Leaves the named haptics to the system.</summary>
public sealed class AndroidUiHaptic(IAndroidNativeWrapper helper) : IAndroidUiHaptic
{
    public bool IsUiHapticSupported => true;

    public void TriggerHaptic(HapticType type) => helper.Trigger(type);
}
