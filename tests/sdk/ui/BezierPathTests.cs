/*
 * Checks the geometry of a BezierPath: places along it, its evenly spaced baked points, its
 * continuation past the end and the search for the nearest place. The tests share the straight
 * path that the constructor sets, apart from the last, which replaces it.
 */
using System.Numerics;
using KestRune.TechArt;
using Xunit;

namespace KestRune.Tests;

public sealed class BezierPathTests
{
    readonly BezierPath path = new() { PixelsPerUnit = 1 };

    /// <summary>
    /// One piece runs up the y axis from 0 to 100. Its inner handles, 30 and 70, lie symmetrically,
    /// so halfway is (0 + 3*30 + 3*70 + 100) / 8 = 50.
    /// </summary>
    public BezierPathTests() => path.SetPoints(
        [Vector3.Zero, new(0, 100, 0)], [new(0, -30, 0), new(0, 70, 0)], [new(0, 30, 0), new(0, 130, 0)]);

    /// <summary>
    /// Parts outside 0 to 1 are held at the ends.
    /// </summary>
    [Theory]
    [InlineData(-1, 0)]
    [InlineData(0.5f, 50)]
    [InlineData(2, 100)]
    public void A_part_of_the_way_is_a_place_on_it(float part, float height) =>
        Assert.Equal(height, path.Interpolate(part).Y, 0.01f);

    [Fact]
    public void Baked_points_are_equally_far_apart()
    {
        Assert.Equal(100, path.Length, 0.01f);
        Assert.Equal(
            Enumerable.Range(0, 8).Select(static i => MathF.Round(i * 100 / 7f, 2)),
            path.BakedPoints.Select(static point => MathF.Round(point.Y, 2)));
    }

    /// <summary>
    /// Past its end the path is repeated from there: the part 1.1 is 100 plus the first 10.
    /// </summary>
    [Fact]
    public void Beyond_its_ends_the_way_goes_on_over_itself() =>
        Assert.Equal([90f, 100, 110], path.GetBakedPoints(0.9f, 1.1f).Select(static point => MathF.Round(point.Y)));

    [Theory]
    [InlineData(20, 50, 0.5f)]
    [InlineData(5, -10, 0)]
    [InlineData(0, 73, 0.73f)]
    public void The_nearest_place_is_found(float x, float y, float part) => Assert.Equal(part, path.GetClosestOffset(new(x, y, 0)), 0.01f);

    [Fact]
    public void A_path_through_nothing_leads_nowhere()
    {
        // Two points with one handle for each side make no path, so the length and the places are
        // zero.
        path.SetPoints([Vector3.One, Vector3.Zero], [Vector3.One], [Vector3.One]);
        Assert.Equal((0f, Vector3.Zero), (path.Length, path.Interpolate(0.5f)));
    }
}
