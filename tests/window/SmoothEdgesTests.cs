using Blackjack.Look;
using Engine;
using Xunit;

namespace Tests.Window;

/// <summary>How a graphics card draws the edges of things in the room; saved pictures are drawn in the same way everywhere.</summary>
public sealed class SmoothEdgesTests
{
    public const string Command = "draw-edge";

    /// <summary>Draws a red sheet with a sloping side.</summary>
    public static int Draw(string file)
    {
        using var window = new WindowHost("Edge", new(3840, 2160), hidden: true) { FullSpeed = true };
        using var started = HeadlessGame.Start(setup => setup with { Graphics = window.Graphics });
        SceneObject.Create("Camera", new Camera());
        var sheet = new MeshBuilder().Sheet(new(-1, 1, -2), new(0.2f, 1, -2), new(0, -1, -2), new(-1, -1, -2)).ToMesh();
        SceneObject.Create("Sheet", new MeshRenderer(sheet, new(TableShaders.View, Texture.Plain("Red", 4, 4, Color.Hex(0xFF0000)))));
        return window.Play(started.Game, Script.Parse($"wait 0.1\n picture {file}")) == null ? 0 : 1;
    }

    [Fact]
    public void A_sloping_edge_has_no_stairs_on_a_4K_screen()
    {
        using var home = new Files.GameHome();
        var file = Path.Combine(Directory.CreateDirectory(home.Data).FullName, "edge.png");
        Assert.Equal((0, ""), WindowedRun.Of(WindowedRun.Tests, Command, file));

        var seen = new SavedPicture(file);
        var full = seen[seen.Width / 3, seen.Height / 2].Red;
        var between = seen.Pixels.Count(pixel => pixel.Red > full / 4 && pixel.Red < full * 3 / 4);
        Assert.InRange(between, seen.Height / 4, seen.Height * 2);
    }
}
