namespace KestRune.HapticFeedback;

/// <summary>For devices that cannot be felt, as a desktop.</summary>
public sealed class NoFeedback : IHapticFeedback
{
    const string EnabledPrefsKey = "KRN_HapticFeedback_HapticFeedbackEnabled";

    public bool IsHapticSupported => false;

    public bool HapticFeedbackEnabled
    {
        get => StoredSettingsEx.GetBool(EnabledPrefsKey, defaultValue: true);
        set => StoredSettingsEx.SetBool(EnabledPrefsKey, value);
    }

    public void Trigger(HapticType type)
    {
    }

    public void StopAll()
    {
    }

    public IShapeBuilder BuildNewShape() => new NoShape();
}
