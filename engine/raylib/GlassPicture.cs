using System.Numerics;

namespace Engine;

/// <summary>The blurred room behind panes of glass, a quarter of the window wide and high.</summary>
/// <remarks>
/// Where drawing is slow it is a still: taken when the window changes, when the room has come to rest, and now and then while
/// it does not; oftener while the view itself moves.
/// </remarks>
sealed class GlassPicture(ScreenPainter screen, CardMemory memory) : IDisposable
{
    const int FramesOfRest = 10;
    const int MostFrames = 180;
    const int MostFramesInMotion = 6;

    CardTarget? half;
    CardTarget? quarter;
    CardTarget? helper;
    Vector2 takenWindow;
    ulong takenLook;
    ulong takenRoom;
    ulong roomBefore;
    int rest;
    int age;

    public uint Texture => quarter!.Texture;

    /// <summary>Asked once a frame.</summary>
    public bool IsOld(CameraViews views)
    {
        rest = views.RoomPrint == roomBefore ? rest + 1 : 0;
        roomBefore = views.RoomPrint;
        age++;
        if (takenWindow != views.Window) return true;
        if (takenLook != views.LookPrint) return rest > 0 || age >= MostFramesInMotion;
        return takenRoom != roomBefore && (rest >= FramesOfRest || age >= MostFrames);
    }

    /// <summary>Where to draw the room for <see cref="Take"/>, when there is no picture of it yet.</summary>
    public CardTarget SmallRoom(Vector2 window) => CardTarget.Fitting(ref half, window / 2, memory);

    /// <summary>Blurs a picture of the room.</summary>
    public void Take(uint room, Vector2 window, CameraViews views)
    {
        (takenWindow, takenLook, takenRoom, age) = (window, views.LookPrint, views.RoomPrint, 0);
        CardTarget.Fitting(ref quarter, window / 4, memory);
        CardTarget.Fitting(ref helper, window / 4, memory);
        CardTarget.Begin(quarter, quarter!.Size);
        screen.Copy(room);
        screen.Blur(quarter, helper!);
        screen.Blur(quarter, helper!);
    }

    public void Dispose()
    {
        half?.Dispose();
        quarter?.Dispose();
        helper?.Dispose();
    }
}
