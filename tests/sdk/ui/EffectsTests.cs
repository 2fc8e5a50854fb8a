using System.Numerics;
using Engine;
using Engine.Tests;
using KestRune.TechArt;
using KestRune.UI;
using Xunit;

namespace KestRune.Tests;

public sealed class EffectsTests : IDisposable
{
    readonly Display display = new();

    public void Dispose() => display.Dispose();

    [Fact]
    public void A_canvas_shows_a_square_for_each_living_particle_and_nothing_after_the_last()
    {
        var sparks = new ParticleEffect { MaxParticles = 8, Burst = 3, Rate = 0, Duration = 0, Size = new(10), Speed = new(100) };
        display.Canvas.Add(Flat.New("Sparks", sparks, new ParticleSystemCanvasRenderer()));
        display.Headless.Run(seconds: 0.5);
        var corners = Assert.Single(display.Game.Canvases.DrawList.ToArray()).Triangles!.Corners.ToArray();
        var squares = corners.Chunk(4).Where(square => square[0].Position != square[2].Position).ToArray();
        Assert.Equal(3, squares.Length);
        Assert.All(squares, square => Assert.Equal(10, Vector3.Distance(square[0].Position, square[1].Position), 0.01));
        Assert.All(squares, square => Assert.InRange(((square[0].Position + square[2].Position) / 2).Length(), 45, 50));

        display.Headless.Run(seconds: 1);
        Assert.Equal(0, display.Game.Canvases.DrawList.Length);
    }

    [Theory]
    [InlineData(0.1, 0, 0.5)]
    [InlineData(0.3, 0.5, 0.5)]
    [InlineData(0.6, 0, 0)]
    public void A_particle_shows_the_tiles_of_its_sheet_in_reading_order(double age, float left, float bottom)
    {
        var spark = new ParticleEffect { Burst = 1, Rate = 0, Duration = 0, Size = new(10), Sheet = new(TilesX: 2, TilesY: 2) };
        display.Canvas.Add(Flat.New("Spark", spark, new ParticleSystemCanvasRenderer()));
        display.Headless.Run(age);
        var tile = Assert.Single(display.Game.Canvases.DrawList.ToArray()).Triangles!.Corners[..4].ToArray().Select(corner => corner.Coordinate);
        Assert.Equal((new(left, bottom), new(left + 0.5f, bottom + 0.5f)), (tile.Aggregate(Vector2.Min), tile.Aggregate(Vector2.Max)));
    }

    [Fact]
    public void An_element_keeps_to_its_path_when_a_point_of_it_moves()
    {
        UIFollowPathControlPoint[] points =
            [display.Show(new UIFollowPathControlPoint(), 0, 0, 0, 0), display.Show(new UIFollowPathControlPoint(), 100, 0, 0, 0)];
        var coin = display.Canvas.Add(Flat.New("Coin")).Transform;
        display.Show(new UIFollowPath(points) { Target = coin, TargetTime = 0.5f }, 0, 0, 0, 0);
        Assert.Equal(50, coin.Position.X, 1.0);
        points[1].Transform.Position = new(300, 0, 0);
        display.Headless.Run(seconds: 0.1);
        Assert.Equal(150, coin.Position.X, 1.0);
    }

    [Fact]
    public void Each_change_of_a_watched_state_is_told_once_also_after_a_time_out_of_sight()
    {
        var animator = new Animator(new StateMachine("Door")
            .State("Shut").With<AnimatorStateBehaviour>().State("Open").With<AnimatorStateBehaviour>().Go("Shut", "Open", on: "Push"));
        var emitter = new AnimatorEventEmitter();
        display.Canvas.Add(Flat.New("Door", animator, emitter));
        display.Headless.Frame();
        var told = new List<(string, int)>();
        emitter.OnStateExited += state => told.Add(("left", state));
        emitter.OnStateEntered += state => told.Add(("entered", state));
        emitter.Enabled = false;
        emitter.Enabled = true;
        animator.SetTrigger("Push");
        display.Headless.Run(seconds: 0.1);
        Assert.Equal([("entered", AnimatorId.Of("Open")), ("left", AnimatorId.Of("Shut"))], told.Order());
    }
}
