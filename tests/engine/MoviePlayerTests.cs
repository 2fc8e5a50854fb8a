/*
 * Plays small AVI films, made in memory and written to the game's data folder, and checks which
 * picture shows and which notice comes. Film builds the bytes, and Play stores them, hooks up the
 * notices and starts the player. Stepping the game then moves the film. Good films must report one
 * end, and damaged ones one error and no end.
 */
using System.Buffers.Binary;
using Xunit;

namespace Engine.Tests;

public sealed class MoviePlayerTests : IDisposable
{
    readonly HeadlessGame game = HeadlessGame.Start();
    readonly MoviePlayer player = new() { Target = Texture.Plain("Film", 1, 1, Color.Black) };
    readonly List<string> notices = [];

    /// <summary>Red in its first second, blue after that.</summary>
    public static byte[] Film(float seconds) =>
        AviFile.Of(rate: 10, seconds, static time => Texture.Plain("Film", 32, 16, Color.Hex(time < 1 ? 0xFF0000u : 0x0000FFu)));

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_clock_chooses_the_picture_and_the_end_is_told_once()
    {
        Play(Film(seconds: 2));
        game.Run(0.5);
        Assert.Equal((32, 16, true), (player.Target!.Width, player.Target.Height, ShowsRed()));

        game.FrameTime = TimeSpan.FromSeconds(0.1);
        game.Run(1);
        // About 1.5 seconds have passed at ten pictures a second, so the picture is near number 15
        // and past the red ones, which are 0 to 9.
        Assert.InRange(player.Frame, 11, 15);
        Assert.False(ShowsRed());
        Assert.Empty(notices);

        game.Run(3);
        Assert.Equal(["end"], notices);
        Assert.False(player.IsPlaying);
    }

    [Theory]
    [InlineData("empty")]
    [InlineData("mp4")]
    [InlineData("cut off")]
    [InlineData("chunk too long")]
    [InlineData("chunk of negative length")]
    [InlineData("too wide")]
    [InlineData("another size")]
    [InlineData("last picture damaged")]
    public void A_bad_file_is_an_error_and_never_an_end(string fault)
    {
        var file = Film(seconds: 1);
        // A chunk starts with a four-byte tag and a four-byte length. Adding 8 therefore leads to
        // the header's content, where the width stands at offset 32, while last + 4 is a length
        // and last + 8 the content.
        var (header, last) = (file.AsSpan().IndexOf("avih"u8) + 8, file.AsSpan().LastIndexOf("00dc"u8));
        Play(fault switch
        {
            "empty" => [],
            "mp4" => [0, 0, 0, 24, .. "ftypmp42"u8, .. new byte[64]],
            "cut off" => file[..last],
            "chunk too long" => With(last + 4, int.MaxValue),
            "chunk of negative length" => With(last + 4, -8),
            "too wide" => With(header + 32, 100_000),
            "another size" => With(header + 32, 16),
            _ => With(last + 8, 0),
        });
        game.Run(3);
        Assert.Equal(["error"], notices);
        Assert.Empty(game.Lines);

        byte[] With(int at, int number)
        {
            // Overwrites the film in place, which is fine because the test case has built its own.
            BinaryPrimitives.WriteInt32LittleEndian(file.AsSpan(at), number);
            return file;
        }
    }

    bool ShowsRed()
    {
        using var pixels = player.Target!.TakePixels();
        // The first byte of the picture is high for red and low for blue.
        return System.Runtime.InteropServices.Marshal.ReadByte(pixels.Address) > 200;
    }

    void Play(byte[] film)
    {
        var path = Path.Combine(game.Game.Files.DataFolder, "film.mp4");
        File.WriteAllBytes(path, film);
        SceneObject.Create("Film", player);
        // Listening starts before Play, so a failure during the start is heard too.
        player.Ended += () => notices.Add("end");
        player.Errored += _ => notices.Add("error");
        player.Url = "file://" + path;
        player.Play();
    }
}
