/*
 * Checks that a camera snapshot stays as it was taken although the scene changes afterwards. The
 * fact runs the test program with Command in a process of its own and examines the picture file
 * that this leaves. TakeSnapshots draws such a picture: two cameras look at the same sign, each
 * with its own texture, and the textures are shown next to each other on one canvas.
 */
using Blackjack;
using Blackjack.Look;
using Engine;
using Xunit;

namespace Tests.Window;

/// <summary>Cameras that draw into textures, which takes real graphics.</summary>
public sealed class CameraSnapshotTests
{
    public const string Command = "take-snapshots";

    const int Side = 400;

    static readonly Color Red = Color.Hex(0xFF0000);
    static readonly Color Blue = Color.Hex(0x0000FF);

    /// <summary>Shows the two snapshots side by side. The sign that they see fills the upper half, and turns blue between them.</summary>
    public static int TakeSnapshots(string file)
    {
        using var window = new WindowHost("Snapshots", new(2 * Side, Side)) { FullSpeed = true };
        using var started = HeadlessGame.Start(setup => setup with { Graphics = window.Graphics });
        var paint = new Material(TableShaders.View, Texture.Plain("Red", 4, 4, Red));
        var sign = new MeshBuilder().Sheet(new(-1, 1, -1), new(1, 1, -1), new(1, 0, -1), new(-1, 0, -1)).ToMesh();
        SceneObject.Create("Sign", new MeshRenderer(sign, paint));
        var canvas = started.Game.Scenes.First.Add(Flat.New("Canvas", new Canvas(), new Picture(Color.Black)));
        // ShownAt adds to the canvas, so the canvas has to exist before this line.
        var snapshots = new RenderCameraSnapshot(ShownAt(0), ShownAt(Side));
        SceneObject.Create("Snapshots", snapshots);

        // The order in game time is what counts: first snapshot at once, blue after 0.1 seconds,
        // second snapshot at 0.2, picture at 0.4. A first snapshot that followed its camera would
        // be blue by then.
        snapshots.TakeSnapshot1();
        snapshots.TakeSnapshot2Delayed(0.2f);
        TurnBlue().Forget();
        // Play returns null when the script went through, and that becomes exit code 0.
        return window.Play(started.Game, Script.Parse($"wait 0.4\n picture {file}")) == null ? 0 : 1;

        async Task TurnBlue()
        {
            await started.Game.Clock.Delay(100);
            paint.Texture = Texture.Plain("Blue", 4, 4, Blue);
        }

        Camera ShownAt(float left)
        {
            var camera = new Camera { Target = new RenderTarget("Snapshot", 64, 64) };
            SceneObject.Create("Camera", camera);
            canvas.Add(Flat.New("Snapshot", new Picture(camera.Target.Texture)).At(Flat.BottomLeft, left, 0, Side, Side));
            return camera;
        }
    }

    [Fact]
    public void Each_snapshot_keeps_what_its_camera_saw_when_it_was_taken()
    {
        using var home = new Files.GameHome();
        var file = Path.Combine(Directory.CreateDirectory(home.Data).FullName, "snapshots.png");
        Assert.Equal((0, ""), WindowedRun.Of(WindowedRun.Tests, Command, file));

        var seen = new SavedPicture(file);
        // The points lie in the upper half of the left snapshot, the upper half of the right one,
        // and the lower half of the left one, where there is no sign.
        Assert.Equal([Red, Blue, Color.Black], new[] { seen[200, 100], seen[600, 100], seen[200, 300] }.Select(Undimmed));
    }

    static Color Undimmed(Color seen) => new(Full(seen.Red), Full(seen.Green), Full(seen.Blue));

    /// <summary>
    /// Shading may darken a colour, so a channel counts as full or empty: 180 becomes 255, and 100
    /// becomes 0. This suits only colours made of such channels.
    /// </summary>
    static byte Full(byte channel) => channel > 100 ? byte.MaxValue : byte.MinValue;
}
