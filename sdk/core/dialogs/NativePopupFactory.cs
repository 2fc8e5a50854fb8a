namespace Kestrune.NativePopup;

public static class NativePopupFactory
{
    public static INativePopup Create() => new AndroidNativePopup();
}
