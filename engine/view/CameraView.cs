using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>What one camera sees in this frame, in the order in which it is best drawn.</summary>
public sealed class CameraView
{
    /// <summary>The whole of a texture, as left, top, width and height.</summary>
    public static readonly Vector4 WholePicture = new(0, 0, 1, 1);

    static readonly Comparison<SeenPart> ByOrder = static (one, other) => one.Order.CompareTo(other.Order);

    readonly List<SeenPart> parts = [];
    Matrix4x4 look;
    Vector3 eye;
    float spread;

    public Camera Camera { get; private set; } = null!;

    /// <summary>The size of the picture, in pixels.</summary>
    public Vector2 Size { get; private set; }

    internal ReadOnlySpan<SeenPart> Parts => CollectionsMarshal.AsSpan(parts);

    /// <summary>Which of the parts are the large ones: mostly the table and what is around it.</summary>
    internal Range LargeParts { get; private set; }

    /// <summary>The camera's view and projection in one matrix.</summary>
    internal Matrix4x4 Projection { get; private set; }

    internal Vector3 Eye => eye;

    internal Dictionary<string, Vector4>? Light { get; private set; }

    /// <summary>A fingerprint of the view: the same number means the same picture.</summary>
    internal ulong Print { get; private set; }

    /// <summary>A fingerprint of the large parts alone.</summary>
    internal ulong LargePrint { get; private set; }

    /// <summary>Shows a surface where <paramref name="place"/> says; <paramref name="tint"/> is multiplied with that of its material.</summary>
    public void Add(Mesh mesh, Material material, in Matrix4x4 place, Vector4 tint, Vector4 part)
    {
        var middle = Vector3.Transform(mesh.Middle, place);
        var away = Vector3.Transform(middle, look);
        var radius = mesh.Radius * LargestScale(place);
        if (IsOutside(away, radius)) return;
        parts.Add(new(mesh, material, place, tint, part, OrderOf(material, radius, -away.Z)));
    }

    public void Add(Mesh mesh, Material material, in Matrix4x4 place) => Add(mesh, material, place, Vector4.One, WholePicture);

    internal void Look(Camera camera, Vector2 size)
    {
        Camera = camera;
        Size = size;
        var sights = Sights.Current;
        var aspect = size.X / size.Y;
        look = camera.View;
        Projection = look * camera.Projection(aspect);
        eye = camera.Transform.Position;
        spread = camera.Height > 0 ? 0 : MathF.Tan(float.DegreesToRadians(camera.FieldOfView) / 2) * MathF.Max(1, aspect);
        Light = LightFor(camera, sights)?.Values;

        parts.Clear();
        var layers = sights.LayersOf(camera);
        foreach (var thing in sights.Things)
        {
            if (thing.ActiveAndEnabled && (layers >> thing.Object.Layer.Number & 1) != 0) thing.Show(this);
        }

        parts.Sort(ByOrder);
        FindLargeParts();
        TakePrints();
    }

    static RoomLight? LightFor(Camera camera, Sights sights) =>
        camera.Get<RoomLight>() ?? (sights.Lights.Count > 0 ? sights.Lights[^1] : null);

    static float LargestScale(in Matrix4x4 place)
    {
        var x = new Vector3(place.M11, place.M12, place.M13).LengthSquared();
        var y = new Vector3(place.M21, place.M22, place.M23).LengthSquared();
        var z = new Vector3(place.M31, place.M32, place.M33).LengthSquared();
        return MathF.Sqrt(MathF.Max(x, MathF.Max(y, z)));
    }

    /// <summary>A rough test with a cone around the view: it may keep a thing just outside, and never drops one that is seen.</summary>
    bool IsOutside(Vector3 away, float radius)
    {
        if (-away.Z + radius < Camera.Nearest || -away.Z - radius > Camera.Farthest) return true;
        if (spread == 0) return false;
        var wide = spread * 1.4143f;
        var side = MathF.Sqrt((away.X * away.X) + (away.Y * away.Y));
        return side + (away.Z * wide) > radius * MathF.Sqrt(1 + (wide * wide));
    }

    /// <summary>
    /// The sort key. Small solid parts come first, nearest first, since the pixels that they hide need not be shaded. Large solid parts
    /// follow, then see-through scenery, then all other see-through parts. See-through parts go by layer, and farthest first.
    /// </summary>
    ulong OrderOf(Material material, float radius, float distance)
    {
        var number = (ulong)(ushort)parts.Count;
        var farness = BitConverter.SingleToUInt32Bits(MathF.Max(0, distance));
        if (!material.SeeThrough) return (material.Scenery || radius > 0.3f * distance ? SeenPart.Large : 0) | ((ulong)farness << 16) | number;
        var group = material.Scenery ? SeenPart.Large : SeenPart.SeeThrough;
        return group | ((ulong)(material.Layer + 0x2000) << 48) | ((ulong)~farness << 16) | number;
    }

    void FindLargeParts()
    {
        var first = 0;
        while (first < parts.Count && parts[first].Order < SeenPart.Large) first++;
        var end = first;
        while (end < parts.Count && parts[end].IsLarge) end++;
        LargeParts = first..end;
    }

    void TakePrints()
    {
        var look = default(Fingerprint);
        look.Add(Size);
        look.Add(Projection);
        if (Light != null) AddValues(ref look, Light);

        var (all, large) = (look, look);
        foreach (ref readonly var part in Parts)
        {
            var print = PrintOf(part);
            all.Add(print);
            if (part.IsLarge) large.Add(print);
        }

        (Print, LargePrint) = (all.Value, large.Value);
    }

    static ulong PrintOf(in SeenPart part)
    {
        var print = default(Fingerprint);
        var material = part.Material;
        print.Add((object)part.Mesh);
        print.Add((object)material);
        print.Add(part.Place);
        print.Add(part.Tint * material.Tint);
        print.Add(part.Part);
        print.Add(material.Texture);
        AddValues(ref print, material.Values);
        foreach (var (_, texture) in material.Textures) print.Add(texture);
        return print.Value;
    }

    static void AddValues(ref Fingerprint print, Dictionary<string, Vector4> values)
    {
        foreach (var (_, value) in values) print.Add(value);
    }
}
