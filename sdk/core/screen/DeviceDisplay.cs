using Engine;

/// <summary>The size of the screen in pixels, and how many of them make one unit of a layout that fits every density.</summary>
public static class DeviceDisplay
{
    internal const float PlainDensity = 160;

    public static float width => RunningGame.Current.Screen.Size.X;

    public static float height => RunningGame.Current.Screen.Size.Y;

    public static float scaleFactor => KRNScreen.dpi / PlainDensity;

    public static float nativeScaleFactor => scaleFactor;

    public static int statusBarHeightInPixels => 0;
}
