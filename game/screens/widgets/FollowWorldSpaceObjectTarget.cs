using Engine;

namespace KestRune;

/// <summary>Something in the room that an element of the display follows.</summary>
public sealed class FollowWorldSpaceObjectTarget(string id) : Component
{
    public string ID { get; } = id;
}
