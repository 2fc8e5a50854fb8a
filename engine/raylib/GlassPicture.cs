using System.Numerics;

namespace Engine;

/// <summary>The blurred room behind panes of glass, a quarter of the window wide and high.</summary>
/// <remarks>
/// Without smoothing it is not renewed in every frame, but when the window changes size, when the room has come to rest, every
/// few frames while the camera moves, and now and then while other things move.
/// </remarks>
sealed class GlassPicture(ScreenPainter screen, CardMemory memory) : IDisposable
{
    const int FramesOfRest = 10;
    const int MostFrames = 180;
    const int MostFramesInMotion = 6;

    CardTarget? quarter;
    CardTarget? helper;
    Vector2 takenWindow;
    ulong takenLook;
    ulong takenRoom;
    ulong roomBefore;
    int rest;
    int age;
    int moved;

    public uint Texture => quarter!.Texture;

    /// <summary>Whether the picture should be taken again. Call it once in every frame, since it counts them.</summary>
    public bool IsOld(CameraViews views)
    {
        rest = views.RoomPrint == roomBefore ? rest + 1 : 0;
        roomBefore = views.RoomPrint;
        age++;
        if (takenWindow != views.Window) return true;
        if (takenLook != views.LookPrint) return ++moved >= MostFramesInMotion || (rest > 0 && age >= MostFramesInMotion);
        return takenRoom != roomBefore && (rest >= FramesOfRest || age >= MostFrames);
    }

    /// <summary>Blurs a picture of the room.</summary>
    public void Take(uint room, CameraViews views)
    {
        Begin(views);
        screen.Copy(room);
        Blur();
    }

    /// <summary>
    /// Starts drawing the room straight into the small picture, and returns that picture's size. Call <see cref="Blur"/> afterwards.
    /// </summary>
    public Vector2 Begin(CameraViews views)
    {
        (takenWindow, takenLook, takenRoom, age, moved) = (views.Window, views.LookPrint, views.RoomPrint, 0, 0);
        var size = CardTarget.Fitting(ref quarter, views.Window / 4, memory).Size;
        CardTarget.Fitting(ref helper, size, memory);
        CardTarget.Begin(quarter, size);
        return size;
    }

    public void Blur() => screen.Blur(quarter!, helper!);

    public void Dispose()
    {
        quarter?.Dispose();
        helper?.Dispose();
    }
}
