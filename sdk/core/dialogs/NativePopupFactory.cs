namespace Kestrune.NativePopup;

/// <summary>Makes the object that shows the system's dialogs.</summary>
public static class NativePopupFactory
{
    public static INativePopup Create() => new AndroidNativePopup();
}
