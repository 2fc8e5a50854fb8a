namespace KestRune.TechArt;

/// <summary>The core's <see cref="global::DeviceDisplay"/> with the screen density that the UI framework knows.</summary>
public static class DeviceDisplay
{
    public static float width => global::DeviceDisplay.width;

    public static float height => global::DeviceDisplay.height;

    public static float scaleFactor => UI.KRNScreen.dpi / global::DeviceDisplay.PlainDensity;

    public static float nativeScaleFactor => scaleFactor;

    public static int statusBarHeightInPixels => global::DeviceDisplay.statusBarHeightInPixels;
}
