/*
 * Places a target transform on a Bezier path each frame, at the point that TargetTime selects. The
 * path is created once, filled from the control points on enabling, and refilled whenever a point
 * reports a change. Both the refill and the frame update end in UpdateTarget, which samples the
 * whole path or the stretch between two point indices.
 */
using Engine;

namespace KestRune.TechArt;

/// <summary>Keeps an element on a path, at the place that the time says.</summary>
public sealed class UIFollowPath : Component
{
    public int pixelsPerUnit = 1;
    public FollowMode mode;
    public int startPointIndex;
    public int endPointIndex;

    readonly UIFollowPathControlPoint[] controlPoints;
    Transform? target;

    public UIFollowPath(params UIFollowPathControlPoint[] controlPoints) => this.controlPoints = controlPoints;

    /// <summary>The element that moves. Setting null is ignored.</summary>
    public Transform? Target
    {
        get => target;
        set
        {
            if (value == null) return;
            target = value;
            // Before OnCreated there is no path to sample; the refill in OnEnabled then places the
            // target.
            if (Path != null) UpdateTarget();
        }
    }

    /// <summary>0 at the start, 1 at the end.</summary>
    public float TargetTime { get; set; }

    public IReadOnlyList<UIFollowPathControlPoint> ControlPoints => controlPoints;

    public BezierPath? Path { get; private set; }

    public void UpdatePath()
    {
        if (Path == null) return;
        Path.Clear();
        foreach (var point in controlPoints) Path.AddPoint(point.Transform.Position, point.GlobalInHandlePosition, point.GloablOutHandlePosition);
        UpdateTarget();
    }

    /// <summary>
    /// The scale is read only here, so a later change to pixelsPerUnit does not reach the path.
    /// </summary>
    protected override void OnCreated() => Path = new BezierPath { PixelsPerUnit = pixelsPerUnit };

    protected override void OnEnabled()
    {
        foreach (var point in controlPoints) point.OnChanged += UpdatePath;
        // Catches up with points that moved while this was disabled and not subscribed.
        UpdatePath();
    }

    protected override void OnDisabled()
    {
        foreach (var point in controlPoints) point.OnChanged -= UpdatePath;
    }

    protected override void OnUpdate() => UpdateTarget();

    void UpdateTarget()
    {
        if (target == null || target.Object.Destroyed || controlPoints.Length == 0) return;
        target.Position = mode == FollowMode.ClampedIndex
            ? Path!.InterpolateBetweenControlPoints(startPointIndex, endPointIndex, TargetTime)
            : Path!.Interpolate(TargetTime);
    }
}
