namespace Kestrune.NativePopup;

/// <summary>Makes the dialogs that suit the device.</summary>
public static class NativePopupFactory
{
    public static INativePopup Create() => new AndroidNativePopup();
}
