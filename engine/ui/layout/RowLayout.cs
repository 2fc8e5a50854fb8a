namespace Engine;

/// <summary>Places its children one after the other.</summary>
public abstract class RowLayout : LayoutGroup
{
    public float Spacing { get; set; }

    /// <summary>Takes the place of the spacing in a tall window, where room is scarce.</summary>
    public float? TallSpacing { get; set; }

    /// <summary>Gives the children the widths that they ask for; else they keep their own.</summary>
    public bool ControlsWidth { get; set; }

    public bool ControlsHeight { get; set; }

    /// <summary>Shares out all room to the side, whether the children ask for it or not.</summary>
    public bool ExpandsWidth { get; set; }

    public bool ExpandsHeight { get; set; }

    private protected abstract Axis Main { get; }

    float Gap => Game.Screen.IsWide ? Spacing : TallSpacing ?? Spacing;

    /// <summary>Expanding the children into spare room does not make the layout itself ask for more.</summary>
    private protected override Room MeasureChildren(Axis axis) => MeasureChildren(axis, expands: false);

    Room MeasureChildren(Axis axis, bool expands)
    {
        var sum = new Room(0, 0, 0);
        for (var i = 0; i < LaidOut.Count; i++)
        {
            var child = RoomOf(LaidOut[i], axis, expands);
            sum = axis == Main
                ? new(sum.Min + child.Min, sum.Preferred + child.Preferred, sum.Flexible + child.Flexible)
                : new(Math.Max(sum.Min, child.Min), Math.Max(sum.Preferred, child.Preferred), Math.Max(sum.Flexible, child.Flexible));
        }

        var gaps = axis == Main ? Gaps : 0;
        return sum with { Min = sum.Min + gaps, Preferred = sum.Preferred + gaps };
    }

    internal override void Arrange(Axis axis)
    {
        if (axis == Main) ArrangeAlong(axis);
        else ArrangeAcross(axis);
    }

    float Gaps => Gap * Math.Max(0, LaidOut.Count - 1);

    bool Expands(Axis axis) => axis == Axis.X ? ExpandsWidth : ExpandsHeight;

    bool Controls(Axis axis) => axis == Axis.X ? ControlsWidth : ControlsHeight;

    Room RoomOf(FlatTransform child, Axis axis, bool expands)
    {
        var own = child.Size.Along(axis);
        var room = Controls(axis) ? Wanted(child, axis) : new(own, own, 0);
        return expands ? room with { Flexible = Math.Max(1, room.Flexible) } : room;
    }

    void ArrangeAlong(Axis axis)
    {
        var wanted = MeasureChildren(axis, Expands(axis));
        var spare = Place.Size.Along(axis) - Edges(axis) - wanted.Preferred;
        var shrink = spare < 0 && wanted.Preferred > wanted.Min ? Math.Min(1, -spare / (wanted.Preferred - wanted.Min)) : 0;
        var grow = spare > 0 && wanted.Flexible > 0 ? spare / wanted.Flexible : 0;
        var start = StartOf(axis, grow > 0 ? wanted.Preferred + spare : wanted.Preferred - (shrink * (wanted.Preferred - wanted.Min)));
        for (var i = 0; i < LaidOut.Count; i++)
        {
            var room = RoomOf(LaidOut[i], axis, Expands(axis));
            var given = room.Preferred - (shrink * (room.Preferred - room.Min)) + (grow * room.Flexible);
            PutInto(i, axis, start, given);
            start += given + Gap;
        }
    }

    void ArrangeAcross(Axis axis)
    {
        var inner = Place.Size.Along(axis) - Edges(axis);
        for (var i = 0; i < LaidOut.Count; i++)
        {
            var room = RoomOf(LaidOut[i], axis, Expands(axis));

            // A child without a preferred size gets all the room, or it would not be seen at all.
            var given = room.Flexible > 0 || room.Preferred == 0 ? inner : Math.Clamp(inner, room.Min, room.Preferred);
            PutInto(i, axis, StartOf(axis, given), given);
        }
    }

    void PutInto(int index, Axis axis, float start, float given)
    {
        if (Controls(axis))
        {
            Put(index, axis, start, given, setSize: true);
            return;
        }

        var own = LaidOut[index].Size.Along(axis);
        var part = axis == Axis.X ? Alignment.X : 1 - Alignment.Y;
        Put(index, axis, start + ((given - own) * part), own, setSize: false);
    }
}
