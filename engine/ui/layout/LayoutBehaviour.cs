namespace Engine;

/// <summary>
/// Gives sizes or places to elements in the layout step of each frame. Only what comes out differently is set, so an element
/// that was moved by hand, or still moves, is left alone until its layout changes.
/// </summary>
public abstract class LayoutBehaviour : Component
{
    protected FlatTransform Place => Object.Place();

    /// <summary>Adds up the room that its children want. They have been measured before.</summary>
    internal abstract void Measure(Axis axis);

    /// <summary>Places and sizes its children. Its own size is settled by now.</summary>
    internal abstract void Arrange(Axis axis);

    /// <summary>The room that an element asks for: what its <see cref="LayoutElement"/> says, or else what its content needs.</summary>
    internal static Room Wanted(FlatTransform element, Axis axis)
    {
        var shown = new Room(0, 0, 0);
        var said = Room.Unsaid;
        var components = element.Object.Components;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is not ISized sized || !components[i].Enabled || components[i].Destroyed) continue;
            var room = axis == Axis.X ? sized.Width : sized.Height;
            if (sized is LayoutElement) said = room;
            else shown = new(Math.Max(shown.Min, room.Min), Math.Max(shown.Preferred, room.Preferred), Math.Max(shown.Flexible, room.Flexible));
        }

        var min = said.Min >= 0 ? said.Min : shown.Min;
        var preferred = said.Preferred >= 0 ? said.Preferred : shown.Preferred;
        return new(min, Math.Max(min, preferred), said.Flexible >= 0 ? said.Flexible : shown.Flexible);
    }
}
