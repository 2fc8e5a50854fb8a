using System.Numerics;

namespace Engine;

/// <summary>Looks at the room from where its object stands, along its backward side: z points from the table to the player.</summary>
public sealed class Camera : Component
{
    /// <summary>From top to bottom, in degrees.</summary>
    public float FieldOfView { get; set; } = 40;

    /// <summary>From top to bottom in metres, for a view without perspective; 0 sees in perspective.</summary>
    public float Height { get; set; }

    public float Nearest { get; set; } = 0.02f;

    public float Farthest { get; set; } = 20;

    /// <summary>Cameras draw in this order, the lowest first.</summary>
    public int Order { get; set; }

    /// <summary>Draws only when asked, or when a canvas shows it.</summary>
    public bool OnDemand { get; set; }

    /// <summary>Where it draws instead of the window.</summary>
    public RenderTarget? Target { get; set; }

    /// <summary>What it sees; all layers that no other camera has for itself when there are none.</summary>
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

    /// <summary>The way back: the point of the room that is seen at a place of the window, that far away.</summary>
    public Vector3 FromWindow(Vector3 place, float aspect)
    {
        var high = Height > 0 ? Height / 2 : MathF.Tan(float.DegreesToRadians(FieldOfView) / 2) * place.Z;
        return Transform.ToWorld(new(((place.X * 2) - 1) * high * aspect, ((place.Y * 2) - 1) * high, -place.Z));
    }

    protected override void OnEnabled() => Sights.Current.Cameras.Add(this);

    protected override void OnDisabled() => Sights.Current.Cameras.Remove(this);
}
