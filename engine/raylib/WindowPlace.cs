using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>Gives the first window its size and place: as large to the eye on every screen, and whole on a small one.</summary>
static class WindowPlace
{
    /// <summary>Below this the buttons cannot be read.</summary>
    static readonly Vector2 Smallest = new(400, 400);

    /// <summary>For the window's frame and title, and the desktop's own bars, of which the library knows nothing.</summary>
    static readonly Vector2 RoomAround = new(40, 130);

    public static void Fit(Vector2 wanted)
    {
        // There a window counts in points, whatever the density.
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
    }
}
