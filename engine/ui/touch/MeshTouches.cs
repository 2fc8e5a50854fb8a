/*
 * Keeps the touchable things of the room and links them with window pixels in both directions. At
 * sends a ray through a pixel for each camera on the window and returns the thing it meets;
 * MiddleOf projects a thing back to a pixel. MeshTouch components add and remove themselves as
 * they are switched on and off.
 */
using System.Numerics;

namespace Engine;

/// <summary>Finds what the pointer reaches in the room.</summary>
sealed class MeshTouches
{
    readonly List<MeshTouch> all = [];

    public void Add(MeshTouch touch) => all.Add(touch);

    public void Remove(MeshTouch touch) => all.Remove(touch);

    /// <summary>The nearest thing at a pixel, as the camera that draws last on the window sees it.</summary>
    public SceneObject? At(Vector2 pixel, Vector2 window)
    {
        if (all.Count == 0) return null;
        SceneObject? nearest = null;
        var (order, distance) = (int.MinValue, float.PositiveInfinity);
        foreach (var camera in Sights.Current.Cameras)
        {
            if (!IsOnWindow(camera) || camera.Order < order) continue;
            var layers = Sights.Current.LayersOf(camera);
            var (start, end) = Ray(camera, pixel, window);
            foreach (var touch in all)
            {
                if (!touch.ActiveAndEnabled || (layers >> touch.Object.Layer.Number & 1) == 0) continue;
                // A hit by a camera of higher order replaces one of lower order at whatever
                // distance: order 1 at 0.7 beats order 0 at 0.2. Distance decides only between
                // equal orders.
                if (touch.Meets(start, end - start) is not { } met || (camera.Order == order && met >= distance)) continue;
                (nearest, order, distance) = (touch.Object, camera.Order, met);
            }
        }

        return nearest;
    }

    /// <summary>Where the middle of a thing is on the window.</summary>
    public static Vector2? MiddleOf(SceneObject thing, Vector2 window)
    {
        // A touch with a Size is a rectangle around the object's origin, so zero is its middle.
        var middle = thing.Get<MeshTouch>() is { Size: null } && thing.Get<MeshRenderer>() is { Parts: [var part, ..] } ? part.Middle : Vector3.Zero;
        foreach (var camera in Sights.Current.Cameras)
        {
            if (!IsOnWindow(camera) || (Sights.Current.LayersOf(camera) >> thing.Layer.Number & 1) == 0) continue;
            var place = camera.ToWindow(thing.Transform.ToWorld(middle), window.X / window.Y);
            // Place 0.25, 0.5 in a window of 800 by 600 gives pixel 200, 300. Whether something
            // covers it is not tested here.
            if (place is { X: >= 0 and < 1, Y: >= 0 and < 1, Z: > 0 }) return new Vector2(place.X, place.Y) * window;
        }

        return null;
    }

    static bool IsOnWindow(Camera camera) => camera.ActiveAndEnabled && !camera.OnDemand && camera.Target == null;

    /// <summary>
    /// Runs from the nearest to the farthest plane, so a distance of 1 along it lies on the
    /// farthest.
    /// </summary>
    static (Vector3 Start, Vector3 End) Ray(Camera camera, Vector2 pixel, Vector2 window)
    {
        var place = pixel / window;
        var aspect = window.X / window.Y;
        return (camera.FromWindow(new(place, camera.Nearest), aspect), camera.FromWindow(new(place, camera.Farthest), aspect));
    }
}
