using Engine;

namespace Platform;

/// <summary>How far the edges of the screen are from what is surely seen, in pixels. A window shows all of itself.</summary>
public static class SafeAreaInsets
{
    public static readonly Answer<int> Top = new("safe_area_top", () => 0);
    public static readonly Answer<int> Right = new("safe_area_right", () => 0);
    public static readonly Answer<int> Bottom = new("safe_area_bottom", () => 0);
    public static readonly Answer<int> Left = new("safe_area_left", () => 0);

    public static int Width => (int)RunningGame.Current.Screen.Size.X;

    public static int Height => (int)RunningGame.Current.Screen.Size.Y;
}
