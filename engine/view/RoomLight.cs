using System.Numerics;

namespace Engine;

/// <summary>
/// The light of a room: values that every surface's shader is given by name. One on a camera's own object lights what that
/// camera sees, and nothing else.
/// </summary>
public sealed class RoomLight(IReadOnlyDictionary<string, Vector4> values) : Component
{
    readonly Dictionary<string, Vector4> values = new(values);

    public void Set(string name, Vector4 value) => values[name] = value;

    public void Set(IReadOnlyDictionary<string, Vector4> changed)
    {
        foreach (var (name, value) in changed) values[name] = value;
    }

    internal Dictionary<string, Vector4> Values => values;

    protected override void OnEnabled()
    {
        if (Get<Camera>() == null) Sights.Current.Lights.Add(this);
    }

    protected override void OnDisabled() => Sights.Current.Lights.Remove(this);
}
