using System.Numerics;

namespace Engine;

/// <summary>
/// Moves a content that is larger than itself: by dragging, with the wheel or from code. The content is a child; a
/// <see cref="Mask"/> and something touchable belong on the same object.
/// </summary>
public class ScrollView : Component, ISized, IPointerDrag, IPointerScroll, IPointerDown
{
    /// <summary>How much of its speed the content keeps for each second that it rolls on.</summary>
    const float Roll = 0.06f;

    /// <summary>Below this speed, in units a second, the content stops.</summary>
    const float Standstill = 8;

    /// <summary>How much of the way back to its edge is left after each second.</summary>
    const float Spring = 1e-5f;

    Vector2 speed;
    Vector2 dragStart;
    Vector2 distanceAtStart;
    Vector2 windowAtStart;
    bool comesBack;
    Vector2 lastPosition = new(float.NaN);

    public ScrollView(SceneObject content) => Content = content.Place();

    /// <summary>Raised when the normalised position has changed, whatever moved the content.</summary>
    public event Action<Vector2>? Changed;

    public FlatTransform Content { get; set; }

    public bool Horizontal { get; set; }

    public bool Vertical { get; set; } = true;

    /// <summary>Units for each step of the wheel.</summary>
    public float WheelStep { get; set; } = 90;

    /// <summary>How far the content was moved to the left and up from its start, in units.</summary>
    public Vector2 Distance
    {
        get
        {
            var (view, content) = (View, ContentArea);
            return new(view.X - content.X, content.Top - view.Top);
        }

        set
        {
            var moved = value - Distance;
            if (moved.LengthSquared() > 1e-8f) Content.AnchoredPosition += new Vector2(-moved.X, moved.Y);
        }
    }

    /// <summary>From 0 at the left and the bottom to 1 at the right and the top.</summary>
    public Vector2 NormalizedPosition
    {
        get
        {
            var (hidden, distance) = (Hidden, Distance);
            return new(hidden.X > 0 ? distance.X / hidden.X : 0, hidden.Y > 0 ? 1 - (distance.Y / hidden.Y) : 1);
        }

        set
        {
            speed = Vector2.Zero;
            Distance = Hidden * new Vector2(value.X, 1 - value.Y);
        }
    }

    /// <summary>The part of the content that does not fit, in units.</summary>
    public Vector2 Hidden => Vector2.Max(Vector2.Zero, new(ContentArea.Width - View.Width, ContentArea.Height - View.Height));

    Room ISized.Width => RoomOfContent(Axis.X, Horizontal);

    Room ISized.Height => RoomOfContent(Axis.Y, Vertical);

    protected Box View => Object.Place().Rect;

    protected bool Dragging { get; private set; }

    /// <summary>In units a second, as <see cref="Distance"/> grows.</summary>
    protected Vector2 Speed => speed;

    Box ContentArea
    {
        get
        {
            var scale = Content.LocalScale;
            var (place, area) = (Content.LocalPosition, Content.Rect);
            return new(place.X + (area.X * scale.X), place.Y + (area.Y * scale.Y), area.Width * scale.X, area.Height * scale.Y);
        }
    }

    /// <summary>Moves the content just so far that an element in it is in view, or its start when it does not fit.</summary>
    public virtual void Show(FlatTransform element)
    {
        var (view, shown) = (View, FlatElement.Bounds(element.Rect, element.World * Inverse(Object.Place().World)));
        speed = Vector2.Zero;
        var right = Math.Min(Math.Max(0, shown.Right - view.Right), shown.X - view.X);
        var up = Math.Min(Math.Max(0, view.Y - shown.Y), view.Top - shown.Top);
        Distance = Limited(Distance + new Vector2(shown.X < view.X ? shown.X - view.X : right, shown.Top > view.Top ? view.Top - shown.Top : up));
    }

    public void OnPointerDown(PointerEvent pointer) => speed = Vector2.Zero;

    public virtual bool WantsDrag(Vector2 moved)
    {
        var sideways = MathF.Abs(moved.X) > MathF.Abs(moved.Y);
        return sideways ? Horizontal && Hidden.X > 0 : Vertical && Hidden.Y > 0;
    }

    public virtual void OnDragStart(PointerEvent pointer)
    {
        Dragging = true;
        Hold(pointer);
    }

    public void OnDrag(PointerEvent pointer)
    {
        // A new size of the window moves everything below the pointer: the drag goes on from where it is.
        if (windowAtStart != Game.Screen.Size) Hold(pointer);

        var wanted = Wanted(pointer);
        var allowed = Limited(wanted);
        var before = Distance;
        Distance = allowed + Stretched(wanted - allowed);
        var seconds = Math.Max(0.001f, Game.Clock.RealFrameSeconds);
        speed = Vector2.Lerp(speed, (Distance - before) / seconds, 0.5f);
    }

    public virtual void OnDragEnd(PointerEvent pointer)
    {
        Dragging = false;
        comesBack = true;
    }

    public virtual void OnScroll(PointerEvent pointer)
    {
        // The wheel of most mice turns one way only, so it moves a row sideways too.
        var turned = Vertical ? pointer.Scrolled.Y : pointer.Scrolled.X != 0 ? pointer.Scrolled.X : pointer.Scrolled.Y;
        var step = -turned * WheelStep;
        speed = Vector2.Zero;
        Distance = Limited(Distance + (Vertical ? new Vector2(0, step) : new(step, 0)));
    }

    protected override void OnCreated()
    {
        Dragging = false;
        speed = Vector2.Zero;
    }

    protected override void OnDisabled()
    {
        Dragging = false;
        speed = Vector2.Zero;
    }

    protected override void OnLateUpdate()
    {
        if (!Dragging) MoveByItself(Math.Min(0.1f, Game.Clock.RealFrameSeconds));
        var position = NormalizedPosition;
        if (position == lastPosition) return;
        var first = float.IsNaN(lastPosition.X);
        lastPosition = position;
        if (!first) Changed?.Invoke(position);
    }

    /// <summary>The distance to which the pointer drags the content, were there no limits.</summary>
    protected Vector2 Wanted(PointerEvent pointer)
    {
        var moved = Object.Place().FromWindow(pointer.Place) - dragStart;
        return distanceAtStart + new Vector2(Horizontal ? -moved.X : 0, Vertical ? moved.Y : 0);
    }

    /// <summary>Rolls on after a drag, and comes back from beyond its edges.</summary>
    protected virtual void MoveByItself(float seconds)
    {
        var distance = Distance;
        var beyond = distance - Limited(distance);
        if (beyond != Vector2.Zero)
        {
            // Only a drag springs back visibly. After a resize of the content or the window it jumps back.
            comesBack &= beyond.LengthSquared() > 1;
            speed = Vector2.Zero;
            Distance = Limited(distance) + (comesBack ? beyond * MathF.Pow(Spring, seconds) : Vector2.Zero);
            return;
        }

        comesBack = false;
        if (speed != Vector2.Zero)
        {
            speed *= MathF.Pow(Roll, seconds);
            if (speed.Length() < Standstill) speed = Vector2.Zero;
            Distance = Limited(distance + (speed * seconds));
        }
    }

    protected virtual Vector2 Limited(Vector2 distance) => Vector2.Clamp(distance, Vector2.Zero, Hidden);

    /// <summary>Asks for the size of the content, as far as there is room.</summary>
    Room RoomOfContent(Axis axis, bool scrolls)
    {
        var wanted = LayoutBehaviour.Wanted(Content, axis);
        return scrolls ? wanted with { Min = 0 } : wanted;
    }

    static Matrix4x4 Inverse(Matrix4x4 matrix) => Matrix4x4.Invert(matrix, out var back) ? back : Matrix4x4.Identity;

    void Hold(PointerEvent pointer)
    {
        dragStart = Object.Place().FromWindow(pointer.Place);
        distanceAtStart = Distance;
        windowAtStart = Game.Screen.Size;
    }

    /// <summary>Beyond its edges the content follows the pointer less and less.</summary>
    Vector2 Stretched(Vector2 beyond)
    {
        var size = Object.Place().Size;
        return new(Stretch(beyond.X, size.X), Stretch(beyond.Y, size.Y));

        static float Stretch(float beyond, float size) =>
            size <= 0 ? 0 : (1 - (1 / ((MathF.Abs(beyond) * 0.55f / size) + 1))) * size * MathF.Sign(beyond);
    }
}
