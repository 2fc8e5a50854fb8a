/*
 * Checks which part of a picture has to be drawn anew after the one before it, where null stands
 * for all of it.
 */
using System.Numerics;
using Xunit;

namespace Engine.Tests;

public sealed class ChangedAreaTests
{
    readonly ChangedArea changed = new();

    [Fact]
    public void What_moves_is_drawn_anew_where_it_was_and_where_it_is_and_everything_when_more_has_changed()
    {
        Assert.Null(Next(room: 1, 100, 500));
        // The square covered 100 to 120 and now covers 140 to 160. With a margin of 2 that is 98
        // to 162, hence 64 wide.
        Assert.Equal(new Box(98, 8, 64, 24), Next(room: 1, 140, 500));
        Assert.Equal(new Box(488, 8, 34, 24), Next(room: 1, 140, 490));

        Assert.Null(Next(room: 2, 150, 490));
        // One item fewer also means everything.
        Assert.Null(Next(room: 2, 160));
        Assert.Equal(new Box(158, 8, 34, 24), Next(room: 2, 170));
    }

    /// <summary>A picture with a small square at each of these distances from the left.</summary>
    Box? Next(ulong room, params ulong[] lefts) => changed.Next(
        new(1280, 720), room, [.. lefts.Select(static left => new FlatItem { Place = Matrix4x4.Identity, Area = new(left, 10, 20, 20) })], lefts);
}
