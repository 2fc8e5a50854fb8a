using Engine;
using Platform;

namespace Kestrune.SafeArea;

/// <summary>The part of the screen that nothing covers: neither a notch nor rounded corners.</summary>
public static class Screen
{
    public static int TopOffset => SafeAreaInsets.Top.Value;

    public static int Rightffset => SafeAreaInsets.Right.Value;

    public static int BottomOffset => SafeAreaInsets.Bottom.Value;

    public static int LeftOffset => SafeAreaInsets.Left.Value;

    public static int Width => SafeAreaInsets.Width;

    public static int Height => SafeAreaInsets.Height;

    public static Display Display
    {
        get
        {
            try
            {
                return new(TopOffset, Rightffset, BottomOffset, LeftOffset, Width, Height);
            }
            catch (Exception error)
            {
                RunningGame.Current.Journal.Exception(error);
                return DefaultDisplay;
            }
        }
    }

    /// <summary>The whole window, for a system that cannot say.</summary>
    public static Display DefaultDisplay => new(0, 0, 0, 0, (int)RunningGame.Current.Screen.Size.X, (int)RunningGame.Current.Screen.Size.Y);

    /// <summary>In pixels, from the bottom left.</summary>
    public static Box SafeArea
    {
        get
        {
            var (top, right, bottom, left, width, height) = Display;
            return new(left, bottom, width - left - right, height - top - bottom);
        }
    }
}
