using System.Numerics;

namespace Engine;

/// <summary>
/// Caches the large objects and the scenery of a room as a picture with its depth buffer. They take most of a software renderer's time,
/// and hardly ever move while cards and chips fly over them.
/// </summary>
sealed class StillRoom(ScreenPainter screen, RoomPainter room, CardMemory memory) : IDisposable
{
    CardTarget? picture;
    ulong taken;
    ulong seenBefore;

    /// <summary>
    /// Brings the picture up to date. False while the large objects or the camera move, since caching would not help then.
    /// </summary>
    public bool Keep(CameraView view, Color background, Vector2 size)
    {
        var rests = view.LargePrint == seenBefore;
        seenBefore = view.LargePrint;
        if (!rests) return false;
        if (taken != seenBefore) Take(view, background, size);
        return true;
    }

    /// <summary>Starts a picture of the room by copying the cached one.</summary>
    public void Show(Color background)
    {
        CardTarget.Clear(background);
        screen.CopyWithDepth(picture!);
    }

    public void Dispose() => picture?.Dispose();

    void Take(CameraView view, Color background, Vector2 size)
    {
        taken = view.LargePrint;
        CardTarget.Begin(CardTarget.Fitting(ref picture, size, memory), size);
        CardTarget.Clear(background);
        room.Draw(view, view.Parts[view.LargeParts], size);
    }
}
