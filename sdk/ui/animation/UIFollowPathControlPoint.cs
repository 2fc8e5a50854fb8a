using System.Numerics;
using Engine;

namespace KestRune.TechArt;

/// <summary>A point that a path goes through, on an object that may move. Its handles are distances from it.</summary>
public sealed class UIFollowPathControlPoint : Component
{
    const float Standstill = 1e-10f;

    Vector3 inHandle = -Vector3.UnitX;
    Vector3 outHandle = Vector3.UnitX;
    Vector3 cachedPosition;

    public event Action? OnChanged;

    public Vector3 GlobalInHandlePosition => Transform.Position + inHandle;

    public Vector3 GloablOutHandlePosition => Transform.Position + outHandle;

    /// <summary>The other handle goes the opposite way, so that the path has no corner here.</summary>
    public void SetInHandle(Vector3 handle)
    {
        (inHandle, outHandle) = (handle, -handle);
        OnChanged?.Invoke();
    }

    /// <inheritdoc cref="SetInHandle"/>
    public void SetOutHandle(Vector3 handle) => SetInHandle(-handle);

    protected override void OnLateUpdate()
    {
        if (Vector3.DistanceSquared(Transform.Position, cachedPosition) < Standstill) return;
        cachedPosition = Transform.Position;
        OnChanged?.Invoke();
    }
}
