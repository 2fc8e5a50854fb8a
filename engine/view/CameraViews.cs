using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Everything that a frame shows: what the room's cameras see, and the canvases in front of it.</summary>
sealed class CameraViews
{
    readonly List<CameraView> all = [];
    int used;

    /// <summary>The views that fill the window, in drawing order.</summary>
    public List<CameraView> Room { get; } = [];

    /// <summary>The views of the room and those that canvases show.</summary>
    public ReadOnlySpan<CameraView> All => CollectionsMarshal.AsSpan(all)[..used];

    public bool HasGlass { get; private set; }

    /// <summary>A fingerprint that changes when one of the room's cameras moves or the window changes size.</summary>
    public ulong LookPrint { get; private set; }

    /// <summary>A fingerprint that changes with the picture of the room.</summary>
    public ulong RoomPrint { get; private set; }

    /// <summary>A fingerprint that changes with anything in the window.</summary>
    public ulong Print { get; private set; }

    /// <summary>A fingerprint for each item of the canvases.</summary>
    public List<ulong> ItemPrints { get; } = [];

    public Vector2 Window { get; private set; }

    /// <summary>Forgets the frame before.</summary>
    public void Begin(Vector2 window)
    {
        Window = window;
        used = 0;
    }

    public void Gather(ReadOnlySpan<FlatItem> flat)
    {
        GatherRoom();
        GatherFlat(flat);
    }

    /// <summary>What a camera sees in a picture of this size. It is worked out once in a frame.</summary>
    public CameraView Of(Camera camera, Vector2 size)
    {
        for (var i = 0; i < used; i++)
        {
            if (all[i].Camera == camera && all[i].Size == size) return all[i];
        }

        if (used == all.Count) all.Add(new CameraView());
        var view = all[used++];
        view.Look(camera, size);
        return view;
    }

    /// <summary>The part of the window that an item covers.</summary>
    public static Box PixelsOf(in FlatItem item)
    {
        var bottomLeft = Vector2.Transform(new(item.Area.X, item.Area.Y), item.Place);
        var topRight = Vector2.Transform(new(item.Area.Right, item.Area.Top), item.Place);
        return new(
            MathF.Round(bottomLeft.X), MathF.Round(bottomLeft.Y),
            MathF.Round(topRight.X - bottomLeft.X), MathF.Round(topRight.Y - bottomLeft.Y));
    }

    void GatherRoom()
    {
        Room.Clear();
        foreach (var camera in Sights.Current.Cameras)
        {
            if (camera.OnDemand || camera.Target != null || !camera.ActiveAndEnabled) continue;
            var place = Room.Count;
            while (place > 0 && Room[place - 1].Camera.Order > camera.Order) place--;
            Room.Insert(place, Of(camera, Window));
        }

        var (look, room) = (default(Fingerprint), default(Fingerprint));
        foreach (var view in Room)
        {
            look.Add(view.Projection);
            room.Add(view.Print);
        }

        look.Add(Window);
        (LookPrint, RoomPrint) = (look.Value, room.Value);
    }

    void GatherFlat(ReadOnlySpan<FlatItem> flat)
    {
        HasGlass = false;
        ItemPrints.Clear();
        var print = default(Fingerprint);
        print.Add(RoomPrint);
        foreach (ref readonly var item in flat)
        {
            HasGlass |= item.Kind == FlatKind.Glass;
            ItemPrints.Add(PrintOf(item));
            print.Add(ItemPrints[^1]);
        }

        Print = print.Value;
    }

    ulong PrintOf(in FlatItem item)
    {
        var print = default(Fingerprint);
        print.Add(item.Kind);
        print.Add(item.Texture);
        print.Add(item.Place);
        print.Add(item.Area);
        print.Add(item.Part);
        print.Add(item.Tint);
        print.Add(item.Clip ?? default);
        print.Add(new Vector2(item.Radius, item.SideFade));
        if (item.Triangles != null) print.Add(item.Triangles.Version);
        if (item.Camera != null) print.Add(SizeOf(item) is { X: > 0, Y: > 0 } size ? Of(item.Camera, size).Print : 0);
        return print.Value;
    }

    static Vector2 SizeOf(in FlatItem item)
    {
        var pixels = PixelsOf(item);
        return new(pixels.Width, pixels.Height);
    }
}
