using System.Numerics;

namespace Engine;

/// <summary>Views the 3D room from its object, looking along the object's negative z axis.</summary>
public sealed class Camera : Component
{
    /// <summary>The vertical angle of the view, in degrees.</summary>
    public float FieldOfView { get; set; } = 40;

    /// <summary>The height in metres of a view without perspective; 0 for a view in perspective.</summary>
    public float Height { get; set; }

    public float Nearest { get; set; } = 0.02f;

    public float Farthest { get; set; } = 20;

    /// <summary>Cameras draw in this order, the lowest first.</summary>
    public int Order { get; set; }

    /// <summary>Draws only when asked, or when a canvas shows it.</summary>
    public bool OnDemand { get; set; }

    /// <summary>The picture that it draws into; null for the window.</summary>
    public RenderTarget? Target { get; set; }

    /// <summary>The layers that it sees. When there are none, it sees every layer that no other camera lists.</summary>
    public HashSet<RenderLayer> Layers { get; init; } = [];

    public Matrix4x4 View => Matrix4x4.Invert(Transform.World, out var view) ? view : Matrix4x4.Identity;

    /// <summary>Draws once into its target, at the end of this frame, even when it is switched off.</summary>
    public void DrawOnce() => Sights.Current.Asked.Add(this);

    public Matrix4x4 Projection(float aspect) => Height > 0
        ? Matrix4x4.CreateOrthographic(Height * aspect, Height, Nearest, Farthest)
        : Matrix4x4.CreatePerspectiveFieldOfView(float.DegreesToRadians(FieldOfView), aspect, Nearest, Farthest);

    /// <summary>Where a point of the room is on the window: 0 to 1 from the bottom left, and how far away.</summary>
    public Vector3 ToWindow(Vector3 point, float aspect)
    {
        var seen = Vector3.Transform(point, View);
        var clip = Vector4.Transform(new Vector4(seen, 1), Projection(aspect));
        return new((clip.X / clip.W * 0.5f) + 0.5f, (clip.Y / clip.W * 0.5f) + 0.5f, -seen.Z);
    }

    /// <summary>The inverse of <see cref="ToWindow"/>: the point of the room at this place of the window and this distance.</summary>
    public Vector3 FromWindow(Vector3 place, float aspect)
    {
        var high = Height > 0 ? Height / 2 : MathF.Tan(float.DegreesToRadians(FieldOfView) / 2) * place.Z;
        return Transform.ToWorld(new(((place.X * 2) - 1) * high * aspect, ((place.Y * 2) - 1) * high, -place.Z));
    }

    protected override void OnEnabled() => Sights.Current.Cameras.Add(this);

    protected override void OnDisabled() => Sights.Current.Cameras.Remove(this);
}
