/*
 * Cells keep their set size whatever the children want; only their number in a row adapts. Without
 * a fixed Columns, that number comes from the element's width, so the width must be settled before
 * heights are measured.
 */
using System.Numerics;

namespace Engine;

/// <summary>Places its children in cells of one size, row by row.</summary>
public sealed class GridLayout : LayoutGroup
{
    public Vector2 CellSize { get; set; } = new(100);

    public Vector2 Spacing { get; set; }

    /// <summary>Cells in a row; 0 for as many as fit.</summary>
    public int Columns { get; set; }

    private protected override Room MeasureChildren(Axis axis)
    {
        if (axis == Axis.Y) return Exactly(Taken(Rows(Fitting()), axis));
        // Without a fixed count, one cell is the least width and all children in one row the
        // preferred.
        return Columns > 0 ? Exactly(Taken(Columns, axis)) : new(CellSize.X, Taken(LaidOut.Count, axis), 0);
    }

    internal override void Arrange(Axis axis)
    {
        var columns = Fitting();
        var cells = axis == Axis.X ? Math.Min(columns, LaidOut.Count) : Rows(columns);
        var start = StartOf(axis, Taken(cells, axis));
        var step = CellSize.Along(axis) + Spacing.Along(axis);
        for (var i = 0; i < LaidOut.Count; i++)
        {
            var cell = axis == Axis.X ? i % columns : i / columns;
            Put(i, axis, start + (step * cell), CellSize.Along(axis), setSize: true);
        }
    }

    static Room Exactly(float size) => new(size, size, 0);

    /// <summary>
    /// The 0.01 keeps rounding from losing a column that fits exactly; the minimum of 1 keeps Rows
    /// from dividing by zero.
    /// </summary>
    int Fitting() => Columns > 0
        ? Columns
        : Math.Max(1, (int)((Place.Size.X - Edges(Axis.X) + Spacing.X + 0.01f) / (CellSize.X + Spacing.X)));

    int Rows(int columns) => (LaidOut.Count + columns - 1) / columns;

    float Taken(int cells, Axis axis) =>
        cells == 0 ? 0 : (cells * (CellSize.Along(axis) + Spacing.Along(axis))) - Spacing.Along(axis);
}
