using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>Sizes and centres the window at the start, so that it looks equally large on every screen and fits on a small one.</summary>
static class WindowPlace
{
    /// <summary>Below this the buttons cannot be read.</summary>
    static readonly Vector2 Smallest = new(400, 400);

    /// <summary>Room for the window's frame and title and for the desktop's bars, whose sizes Raylib does not know.</summary>
    static readonly Vector2 RoomAround = new(40, 130);

    public static void Fit(Vector2 wanted)
    {
        // On macOS a window is measured in points, whatever the density.
        var density = OperatingSystem.IsMacOS() ? 1 : Math.Max(1, Raylib.GetWindowScaleDPI().X);
        Raylib.SetWindowMinSize((int)(Smallest.X * density), (int)(Smallest.Y * density));

        var monitor = Raylib.GetCurrentMonitor();
        var screen = new Vector2(Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));
        var room = (screen - (RoomAround * density)) / wanted;
        var scale = Math.Min(density, Math.Min(room.X, room.Y));
        if (scale is 1 or <= 0) return;

        var size = wanted * scale;
        var corner = Raylib.GetMonitorPosition(monitor) + ((screen - size) / 2);
        Raylib.SetWindowSize((int)size.X, (int)size.Y);
        Raylib.SetWindowPosition((int)corner.X, (int)corner.Y);

        // A software renderer learns the new size only now, and would cut the first picture.
        Raylib.SwapScreenBuffer();
    }
}
