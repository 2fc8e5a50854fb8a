using System.Numerics;

namespace Engine;

/// <summary>
/// Shows at its place in the drawing order what a camera sees, such as chips that lie among the elements of a camera canvas.
/// The picture of the camera always covers the window; the element's own rectangle cuts it off.
/// </summary>
public sealed class CameraPicture : Graphic
{
    public CameraPicture(Camera camera)
    {
        Camera = camera;
        Touchable = false;
    }

    public Camera Camera { get; set; }

    protected internal override void Draw(FlatDrawing drawing)
    {
        if (!Camera.Exists()) return;
        var own = FlatElement.Bounds(Place.Rect, drawing.Start.Place);
        drawing.Add(drawing.Start with
        {
            Kind = FlatKind.Things,
            Camera = Camera,
            Place = Matrix4x4.Identity,
            Area = drawing.Window,
            Clip = drawing.Start.Clip?.Shared(own) ?? own,
        });
    }
}
