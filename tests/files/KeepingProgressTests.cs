/*
 * Checks how progress and settings outlive a game, on a temporary folder that each test gets for
 * itself. Start puts the data folder and the settings file there, so a second Start after the
 * first game's end reads what that game wrote. The first game has to be disposed before that,
 * because the data folder admits one game at a time.
 */
using Engine;
using Xunit;

namespace Tests.Files;

public sealed class KeepingProgressTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("progress-").FullName;

    [Fact]
    public void A_second_copy_on_the_same_progress_is_refused_until_the_first_has_ended()
    {
        using (Start())
        {
            var refusal = Assert.Throws<GameAlreadyRunningException>(() => Start());
            Assert.Contains(Path.Combine(folder, "data"), refusal.Message);
        }

        // Throws if the ended game, or the refused start, still held the folder.
        Start().Dispose();
    }

    [Fact]
    public void A_game_that_cannot_write_says_so_once_and_goes_on()
    {
        // No folder can be made below a plain file, so writing fails on each system and for each
        // user.
        var blocked = Path.Combine(folder, "a file, not a folder");
        File.WriteAllText(blocked, "");
        using var game = HeadlessGame.Start(setup => setup with
        {
            DataFolder = Path.Combine(blocked, "data"),
            SettingsFile = Path.Combine(blocked, "settings.json"),
        });

        SafeFile.WriteText(Path.Combine(game.Game.Files.DataFolder, "progress.json"), "played");
        // Four changes with a second each give the settings several chances to fail, yet only one
        // line may be logged.
        for (var i = 1; i < 5; i++)
        {
            game.Game.Settings.SetInt("Rounds", i);
            game.Run(seconds: 1);
        }

        Assert.Equal(4, game.Game.Settings.GetInt("Rounds"));
        Assert.StartsWith("Progress of this game will not be kept", Assert.Single(game.Lines).Text);
    }

    [Fact]
    public void Settings_come_back_with_their_kind()
    {
        using (var game = Start())
        {
            var settings = game.Game.Settings;
            // A JSON reader that recognises dates would give this text back in another form.
            settings.SetText("Text", "2026-03-02T20:00:00Z");
            settings.SetInt("Int", int.MinValue);
            settings.SetFloat("Whole", 2);
            settings.SetFloat("Third", 1 / 3f);
            settings.SetInt("Changed kind", 1);
            settings.SetText("Changed kind", "1");
            settings.SetInt("Gone", 1);
            settings.Delete("Gone");
        }

        using var next = Start();
        var kept = next.Game.Settings;
        Assert.Equal("2026-03-02T20:00:00Z", kept.GetText("Text"));
        // Names differ by case, so "text" is not found and the default comes back.
        Assert.Equal("none", kept.GetText("text", "none"));
        Assert.Equal(int.MinValue, kept.GetInt("Int"));
        Assert.Equal(7, kept.GetFloat("Int", 7));
        Assert.Equal(2, kept.GetFloat("Whole"));
        // A whole float must not turn into an int in the file: asking for the wrong kind gives the
        // default 7.
        Assert.Equal(7, kept.GetInt("Whole", 7));
        Assert.Equal(1 / 3f, kept.GetFloat("Third"));
        Assert.Equal(("1", 7), (kept.GetText("Changed kind"), kept.GetInt("Changed kind", 7)));
        Assert.False(kept.Has("Gone"));
    }

    [Fact]
    public void Settings_reach_the_file_within_a_second_and_only_the_user_reads_it()
    {
        var file = Path.Combine(folder, "settings.json");
        using var game = Start();
        game.Game.Settings.SetText("Session", "secret");
        // One frame is too short for the delayed write, so the file must not exist yet.
        game.Frame();
        Assert.False(File.Exists(file));

        game.Run(seconds: 1);
        Assert.Contains("secret", File.ReadAllText(file));
        // GetUnixFileMode is not supported on Windows.
        if (!OperatingSystem.IsWindows()) Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(file));
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    HeadlessGame Start() => HeadlessGame.Start(setup => setup with
    {
        DataFolder = Path.Combine(folder, "data"),
        SettingsFile = Path.Combine(folder, "settings.json"),
    });
}
