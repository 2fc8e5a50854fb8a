using System.Numerics;

namespace Engine;

/// <summary>
/// Shows the elements below it. One that stands below no other is fitted to the window; one inside another belongs to it, but
/// may have its own place in the drawing order.
/// </summary>
public sealed class Canvas : Component
{
    /// <summary>Its place among all canvases, the lowest drawn first. Counts for outermost canvases, and for others that override it.</summary>
    public int Order { get; set; }

    /// <summary>Gives a nested canvas its own place in the drawing order, and frees it from its parent's masks.</summary>
    public bool OverridesOrder { get; set; }

    /// <summary>
    /// Puts the canvas into the 3D room in front of this camera, so that 3D objects can lie among its elements. With the camera at x = 0,
    /// that is the middle line of the canvas.
    /// </summary>
    public Camera? Camera { get; set; }

    /// <summary>How far before its camera it stands.</summary>
    public float CameraDistance { get; set; } = 1;

    /// <summary>The outermost canvas around this one, which may be itself.</summary>
    public Canvas Root
    {
        get
        {
            var root = this;
            for (var above = Transform.Parent; above != null; above = above.Parent)
            {
                if (above.Object.Get<Canvas>() is { } canvas) root = canvas;
            }

            return root;
        }
    }

    public bool IsRoot => Root == this;

    /// <summary>Window pixels for each unit of the outermost canvas.</summary>
    public float PixelsPerUnit => IsRoot ? pixelsPerUnit : Root.pixelsPerUnit;

    /// <summary>In units.</summary>
    public Vector2 Size => Place.Size;

    FlatTransform Place => Object.Place();

    float pixelsPerUnit = 1;

    /// <summary>From the world to window pixels.</summary>
    internal Matrix4x4 ToWindow { get; private set; } = Matrix4x4.Identity;

    internal bool StandsAlone => OverridesOrder || IsRoot;

    internal void FitToWindow(Vector2 window)
    {
        if (!IsRoot) return;
        pixelsPerUnit = Get<CanvasScaler>()?.PixelsPerUnit(window) ?? 1;
        var units = window / pixelsPerUnit;
        Place.Size = units;
        if (Camera.Exists()) StandBefore(Camera, units, window);
        else StandOnWindow(window);
    }

    protected override void OnCreated() => FitToWindow(Game.Screen.Size);

    protected override void OnEnabled() => Game.Canvases.Add(this);

    protected override void OnDisabled() => Game.Canvases.Remove(this);

    void StandOnWindow(Vector2 window)
    {
        Transform.Position = new(window * Place.Pivot, 0);
        Transform.LocalScale = new(pixelsPerUnit);
        ToWindow = Matrix4x4.Identity;
    }

    void StandBefore(Camera camera, Vector2 units, Vector2 window)
    {
        var high = 2 * CameraDistance * MathF.Tan(float.DegreesToRadians(camera.FieldOfView) / 2);
        var scale = high / units.Y;
        var shift = (Place.Pivot - new Vector2(0.5f)) * units * scale;
        Transform.Position = camera.Transform.ToWorld(new(shift, -CameraDistance));
        Transform.Rotation = camera.Transform.Rotation;
        Transform.LocalScale = new(scale);
        ToWindow = camera.View * Matrix4x4.CreateScale(pixelsPerUnit / scale) * Matrix4x4.CreateTranslation(new(window / 2, 0));
    }
}
