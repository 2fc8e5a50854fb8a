using System.Numerics;

namespace Engine;

/// <summary>
/// The light of a room: values that every surface's shader is given by name. One on a camera's own object lights what that
/// camera sees, and nothing else.
/// </summary>
public sealed class RoomLight(IReadOnlyDictionary<string, Vector4> values) : Component
{
    internal Dictionary<string, Vector4> Values { get; } = new(values);

    protected override void OnEnabled()
    {
        if (Get<Camera>() == null) Sights.Current.Lights.Add(this);
    }

    protected override void OnDisabled() => Sights.Current.Lights.Remove(this);
}
