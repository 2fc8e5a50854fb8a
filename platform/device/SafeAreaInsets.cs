using Engine;

namespace Platform;

/// <summary>The margins that a notch or round corners hide on a phone's screen, in pixels. A window has none.</summary>
public static class SafeAreaInsets
{
    public static readonly Answer<int> Top = new("safe_area_top", "pixels kept free at the top; 0", () => 0);
    public static readonly Answer<int> Right = new("safe_area_right", "pixels kept free at the right; 0", () => 0);
    public static readonly Answer<int> Bottom = new("safe_area_bottom", "pixels kept free at the bottom; 0", () => 0);
    public static readonly Answer<int> Left = new("safe_area_left", "pixels kept free at the left; 0", () => 0);

    public static int Width => (int)RunningGame.Current.Screen.Size.X;

    public static int Height => (int)RunningGame.Current.Screen.Size.Y;
}
