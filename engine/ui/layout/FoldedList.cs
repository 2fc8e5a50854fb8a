/*
 * Lays children out in equal cells, filling the first column before the second. The columns share
 * the element's width, while each row is as high as the tallest child prefers. Measuring and
 * arranging both take columns and gap from the window's shape.
 */
namespace Engine;

/// <summary>Equally large children one below the other; in a wide window the second half stands beside the first.</summary>
public sealed class FoldedList : LayoutGroup
{
    public float Spacing { get; set; }

    int Columns => Game.Screen.IsWide ? 2 : 1;

    /// <summary>Room is scarce in a tall window.</summary>
    float Gap => Game.Screen.IsWide ? Spacing : Spacing / 2;

    private protected override Room MeasureChildren(Axis axis)
    {
        var (cells, size) = (Cells(axis), Largest(axis));
        var gaps = Gap * Math.Max(0, cells - 1);
        return new((size.Min * cells) + gaps, (size.Preferred * cells) + gaps, size.Flexible);
    }

    internal override void Arrange(Axis axis)
    {
        var rows = Cells(Axis.Y);
        // There is one gap fewer than columns, so one is added before dividing: 210 wide with a
        // gap of 10 gives two columns of 100.
        var size = axis == Axis.X ? ((Place.Size.X - Edges(axis) + Gap) / Columns) - Gap : Largest(axis).Preferred;
        var start = axis == Axis.X ? Padding.Left : Padding.Top;
        for (var i = 0; i < LaidOut.Count; i++)
        {
            // Five children in two columns make three rows: 0 to 2 stand left, 3 and 4 right.
            var cell = axis == Axis.X ? i / rows : i % rows;
            Put(i, axis, start + (cell * (size + Gap)), size, setSize: true);
        }
    }

    int Cells(Axis axis) => axis == Axis.X ? Columns : (LaidOut.Count + Columns - 1) / Columns;

    Room Largest(Axis axis)
    {
        var largest = new Room(0, 0, 0);
        foreach (var child in LaidOut)
        {
            var room = Wanted(child, axis);
            largest = new(Math.Max(largest.Min, room.Min), Math.Max(largest.Preferred, room.Preferred), Math.Max(largest.Flexible, room.Flexible));
        }

        return largest;
    }
}
