using System.Numerics;

namespace Engine;

/// <summary>Looks at the room from where its object stands, along its backward side: z points from the table to the player.</summary>
public sealed class Camera : Component
{
    /// <summary>From top to bottom, in degrees.</summary>
    public float FieldOfView { get; set; } = 40;

    public float Nearest { get; set; } = 0.02f;

    public float Farthest { get; set; } = 20;

    /// <summary>Cameras draw in this order, the lowest first.</summary>
    public int Order { get; set; }

    /// <summary>Draws only when asked, or when a canvas shows it.</summary>
    public bool OnDemand { get; set; }

    /// <summary>What it sees; all layers that no other camera has for itself when there are none.</summary>
    public HashSet<RenderLayer> Layers { get; init; } = [];

    public Matrix4x4 View => Matrix4x4.Invert(Transform.World, out var view) ? view : Matrix4x4.Identity;

    public Matrix4x4 Projection(float aspect) =>
        Matrix4x4.CreatePerspectiveFieldOfView(float.DegreesToRadians(FieldOfView), aspect, Nearest, Farthest);

    /// <summary>Where a point of the room is on the window: 0 to 1 from the bottom left, and how far away.</summary>
    public Vector3 ToWindow(Vector3 point, float aspect)
    {
        var clip = Vector4.Transform(new Vector4(point, 1), View * Projection(aspect));
        return new((clip.X / clip.W * 0.5f) + 0.5f, (clip.Y / clip.W * 0.5f) + 0.5f, clip.W);
    }
}
