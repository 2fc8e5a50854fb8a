using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>Draws a game in its window: first the 3D room, then the canvases over it.</summary>
public sealed class RaylibGraphics : IGraphics, IDisposable
{
    /// <summary>An unchanged picture is shown again after this many frames, in case the system has lost a part of it.</summary>
    const int LongestRest = 30;

    /// <summary>After this many frames the whole picture is drawn again, in case a resize has damaged the kept one.</summary>
    const int LongestKept = 600;

    /// <summary>
    /// A picture is enlarged for smoothing to no more pixels than this. It lets a 4K window have one and a half times its size.
    /// </summary>
    const float MostPixels = 1.5f * 3840 * 1.5f * 2160;

    /// <summary>A moving frame that takes longer than this many seconds is late.</summary>
    const float LateFrame = 1f / 40;

    /// <summary>With so many late frames, about a second of them, edges are no longer smoothed. Loading a table makes only a few.</summary>
    const int MostLateFrames = 30;

    /// <summary>Shown where no camera draws.</summary>
    static readonly Color Background = Color.Hex(0x070605);

    readonly CardMemory memory = new();
    readonly CameraViews views = new();
    readonly ChangedArea changed = new();
    readonly EarlyPainting early = new();
    readonly CardTextures textures;
    readonly RoomPainter room;
    readonly FlatPainter flat;
    readonly ScreenPainter screen;
    readonly GlassPicture glass;
    readonly StillRoom still;
    CardTarget? largeRoom;
    CardTarget? largeThings;
    ulong? shown;
    ulong lookBefore;
    int restingFrames;
    int framesSinceWhole;
    int lateFrames;

    internal RaylibGraphics()
    {
        HasCard = !GraphicsCard.IsMissing();
        Smooth = HasCard;
        textures = new(memory, HasCard);
        room = new(memory, textures);
        flat = new(textures);
        screen = new(room);
        glass = new(screen, memory);
        still = new(screen, room, memory);
    }

    /// <summary>False with a software renderer.</summary>
    public bool HasCard { get; }

    /// <summary>Draws the room at up to twice the size and shrinks it, which smooths its edges.</summary>
    public bool Smooth { get; set; }

    /// <summary>Whether frames that would look like the last one are skipped.</summary>
    public bool Rests { get; set; } = true;

    /// <summary>How many pictures were drawn; a game at rest draws hardly any.</summary>
    public long Drawn { get; private set; }

    /// <summary>
    /// With Linux's software renderer the picture survives being shown, so only what has changed needs to be drawn again.
    /// </summary>
    bool KeepsPicture => !HasCard && !Smooth && OperatingSystem.IsLinux();

    public void Draw(RunningGame game)
    {
        memory.Clear();
        var size = game.Screen.Size;
        views.Begin(size);
        DrawTargets();
        views.Gather(game.Canvases.DrawList);
        var glassIsOld = glass.IsOld(views) && views.HasGlass;
        var same = Rests && views.Print == shown && !glassIsOld;
        if (!glassIsOld) WorkAhead();
        framesSinceWhole++;
        if (same && ++restingFrames < LongestRest) return;

        // Frames in time make up for late ones. Smoothing doesn't come back, or the edges would change again and again.
        if (!same) lateFrames = Math.Max(0, lateFrames + (game.Clock.RealFrameSeconds > LateFrame ? 1 : -1));
        if (lateFrames == MostLateFrames) Smooth = false;

        (shown, restingFrames) = (views.Print, 0);
        var buildsOnLast = Rests && KeepsPicture && !glassIsOld && framesSinceWhole < LongestKept;
        if (!same || !buildsOnLast)
        {
            var items = game.Canvases.DrawList;
            var only = changed.Next(size, views.RoomPrint, items, views.ItemPrints) is { } area && buildsOnLast ? area : (Box?)null;
            if (only == null) framesSinceWhole = 0;
            PaintNew(items);
            if (glassIsOld && !Smooth) TakeGlass();
            Compose(items, null, size, Smooth, only);
            Drawn++;
        }

        Raylib.SwapScreenBuffer();
    }

    /// <summary>Fills the window with a picture before the first frame, or it would be black until then.</summary>
    public void Fill(Vector2 size, Texture picture)
    {
        CardTarget.Begin(null, size);
        flat.Begin(size);
        flat.DrawPicture(new() { Texture = picture, Place = Matrix4x4.Identity, Area = new(0, 0, size.X, size.Y), Tint = Vector4.One });
        flat.End();
        Raylib.SwapScreenBuffer();
    }

    public void Expect(IEnumerable<Texture> pictures) => early.Start(pictures);

    /// <summary>Draws the last frame once more, with smooth edges, into a file.</summary>
    public unsafe void SavePicture(RunningGame game, string path)
    {
        var size = views.Window;
        using var picture = new CardTarget((int)size.X, (int)size.Y, memory);
        Compose(game.Canvases.DrawList, picture, size, smooth: true);
        CardTarget.Begin(null, size);
        var image = new Image
        {
            Data = Rlgl.ReadTexturePixels(picture.Texture, (int)size.X, (int)size.Y, PixelFormat.UncompressedR8G8B8A8),
            Width = (int)size.X,
            Height = (int)size.Y,
            Mipmaps = 1,
            Format = PixelFormat.UncompressedR8G8B8A8,
        };
        Raylib.ImageFlipVertical(ref image);
        Raylib.ImageFormat(ref image, PixelFormat.UncompressedR8G8B8);
        var saved = Raylib.ExportImage(image, path);
        Raylib.UnloadImage(image);
        if (!saved) throw new IOException($"The picture could not be written to {path}: its folder must be there, and its name must end in .png.");
    }

    public void Dispose()
    {
        largeRoom?.Dispose();
        largeThings?.Dispose();
        glass.Dispose();
        still.Dispose();
    }

    /// <summary>Uploads one picture that will be needed soon, but only in a frame in which the camera stands still.</summary>
    void WorkAhead()
    {
        var rests = views.LookPrint == lookBefore;
        lookBefore = views.LookPrint;
        if (rests && early.TakePainted() is { } picture) textures.NumberOf(picture);
    }

    /// <summary>Paints the frame's new and changed textures in parallel, before the drawing needs them.</summary>
    void PaintNew(ReadOnlySpan<FlatItem> items)
    {
        var roomIsUnseen = !Smooth && !views.HasGlass && IsHidden(items, views.Window);
        foreach (var view in views.All)
        {
            if (roomIsUnseen && views.Room.Contains(view)) continue;
            foreach (ref readonly var part in view.Parts)
            {
                textures.Want(part.Material.Texture);
                foreach (var (_, texture) in part.Material.Textures) textures.Want(texture);
            }
        }

        foreach (ref readonly var item in items) textures.Want(item.Texture);
        textures.PaintWanted();
    }

    void Compose(ReadOnlySpan<FlatItem> items, CardTarget? target, Vector2 size, bool smooth, Box? only = null)
    {
        var roomIsSeen = !IsHidden(items, size);
        if (smooth) DrawLargeRoom(size);
        var overStill = roomIsSeen && !smooth && views.Room.Count > 0 && still.Keep(views.Room[0], Background, size);
        CardTarget.Begin(target, size);
        flat.Limit(only);
        if (overStill) DrawRoomOverStill(size);
        else if (roomIsSeen) ShowRoom(size, smooth);

        flat.Begin(size);
        foreach (var item in items)
        {
            flat.Clip(item.Clip);
            if (item.Kind == FlatKind.Picture) flat.DrawPicture(item);
            else if (item.Kind == FlatKind.Triangles) flat.DrawTriangles(item, item.Triangles!);
            else if (item.Kind == FlatKind.Glass) screen.DrawGlass(item, glass.Texture, size);
            else DrawThings(item, target, size, smooth);
        }

        flat.End();
    }

    static bool IsHidden(ReadOnlySpan<FlatItem> items, Vector2 size) => items.Length > 0 && items[0].Hides(new(0, 0, size.X, size.Y));

    void ShowRoom(Vector2 size, bool smooth)
    {
        if (smooth) screen.Copy(largeRoom!.Texture);
        else DrawRoom(size);
    }

    void DrawRoom(Vector2 size)
    {
        CardTarget.Clear(Background);
        foreach (var view in views.Room) room.Draw(view, size);
    }

    void DrawRoomOverStill(Vector2 size)
    {
        still.Show(Background);
        var first = views.Room[0];
        room.Draw(first, first.Parts[..first.LargeParts.Start], size);
        room.Draw(first, first.Parts[first.LargeParts.End..], size);
        for (var i = 1; i < views.Room.Count; i++) room.Draw(views.Room[i], size);
    }

    void DrawLargeRoom(Vector2 size)
    {
        var large = CardTarget.Fitting(ref largeRoom, size * Enlargement(size), memory);
        CardTarget.Begin(large, large.Size);
        DrawRoom(large.Size);
        if (views.HasGlass) glass.Take(large.Texture, views);
    }

    void TakeGlass()
    {
        DrawRoom(glass.Begin(views));
        glass.Blur();
    }

    /// <summary>Draws the view of a camera that is shown on a canvas, over what has been drawn so far.</summary>
    void DrawThings(in FlatItem item, CardTarget? target, Vector2 size, bool smooth)
    {
        var area = CameraViews.PixelsOf(item);
        if (area.Width < 1 || area.Height < 1) return;
        var view = views.Of(item.Camera!, new(area.Width, area.Height));
        if (smooth)
        {
            var large = CardTarget.Fitting(ref largeThings, view.Size * Enlargement(view.Size), memory);
            flat.Clip(null);
            CardTarget.Begin(large, large.Size);
            CardTarget.Clear(Color.Clear);
            room.Draw(view, large.Size);
            CardTarget.Begin(target, size);
            flat.Clip(item.Clip);
            Rlgl.Viewport((int)area.X, (int)area.Y, (int)area.Width, (int)area.Height);
            screen.Copy(large.Texture, over: true);
        }
        else
        {
            Rlgl.DrawRenderBatchActive();
            Rlgl.Viewport((int)area.X, (int)area.Y, (int)area.Width, (int)area.Height);
            Rlgl.ColorMask(false, false, false, false);
            Rlgl.ClearScreenBuffers();
            Rlgl.ColorMask(true, true, true, true);
            room.Draw(view, view.Size);
        }

        Rlgl.Viewport(0, 0, (int)size.X, (int)size.Y);
    }

    void DrawTargets()
    {
        var sights = Sights.Current;
        foreach (var camera in sights.Cameras)
        {
            if (camera is { Target: { } target, OnDemand: false, ActiveAndEnabled: true }) DrawTarget(camera, target);
        }

        foreach (var camera in sights.Asked)
        {
            if (camera.Exists() && camera.Target is { } target) DrawTarget(camera, target);
        }

        sights.Asked.Clear();
    }

    void DrawTarget(Camera camera, RenderTarget target)
    {
        var picture = textures.TargetOf(target);
        CardTarget.Begin(picture, picture.Size);
        CardTarget.Clear(Color.Clear);
        room.Draw(views.Of(camera, picture.Size), picture.Size, upsideDown: true);
        target.Texture.Repaint();
    }

    static float Enlargement(Vector2 size) => Math.Clamp(MathF.Sqrt(MostPixels / (size.X * size.Y)), 1, 2);
}
