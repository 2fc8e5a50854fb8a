/*
 * Starts headless games on one GameHome folder, makes chosen disk steps throw through DiskTrouble
 * or damages a file, and then looks at what the game or the next start still knows. The
 * constructor leaves 5,000 in the profile file and 4,000 in its last good copy, both at level 7.
 * Start binds a game to the folder, Save writes known credits, and Found reads what a fresh start
 * gets. A game has to be disposed or killed before the next one starts on the folder.
 */
using Blackjack;
using Engine;
using KestRune;
using Xunit;

namespace Tests.Files;

/// <summary>Whatever the disk does, a player's saved progress is never replaced by that of a new player.</summary>
public sealed class BadDiskTests : IDisposable
{
    const int Level = 7;

    readonly GameHome home = new();

    public BadDiskTests() => Save(4_000, 5_000);

    string ProfileFile => Path.Combine(home.Data, "SimpleStorage", "PlayerData.json");

    public void Dispose() => home.Dispose();

    [Theory]
    [InlineData(1)]
    [InlineData(3)]               // as often as a file is tried
    [InlineData(6)]               // and its last good copy too
    [InlineData(int.MaxValue)]
    public void After_errors_at_any_step_the_next_start_has_one_of_the_last_saves(int errors)
    {
        // A round sets steps to the number of its disk calls, so the loop ends once first lies
        // beyond the last of them. The initial 1 only lets the first round begin.
        for (int first = 1, steps = 1; first <= steps; first++)
        {
            // The round before may have left 4,900 or 5,150, so the two known saves are made anew.
            Save(4_000, 5_000);
            steps = 0;
            // With first 3 and errors 2, steps 3 and 4 throw and step 5 succeeds. The subtraction
            // also holds for int.MaxValue, where first + errors would overflow.
            using (var game = Start(_ => Fail(when: ++steps >= first && steps - first < errors)))
            {
                var profile = new PlayerProfile();
                game.Game.Settings.SetInt("Starts", first);
                profile.SubtractCredit(100);
                game.Run(seconds: 1);
                profile.AddCredit(250);
            }

            var (credit, level) = Found();
            Assert.Equal(Level, level);
            // 5,000 - 100 = 4,900, and 4,900 + 250 = 5,150. Falling back to 4,000 would lose a
            // finished save and is not accepted.
            Assert.Contains(credit, new long[] { 5_000, 4_900, 5_150 });
        }

        // An error of the disk must not be taken for damage, which would set a good file aside.
        Assert.Empty(Directory.GetFiles(home.Data, "*.unreadable*", SearchOption.AllDirectories));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_a_full_disk_refused_is_written_after_a_while_or_at_the_end(bool killed)
    {
        var full = false;
        var game = Start(_ => Fail(when: full));
        var profile = new PlayerProfile();
        full = true;
        profile.AddCredit(1);
        Assert.False(game.Game.SaveNow());
        full = false;
        if (killed)
        {
            // Kill copies the files before it disposes the game, so 5,001 must have been written
            // during these 11 seconds. The other branch leaves that write to Dispose.
            game.Run(seconds: 11);
            home.Kill(game);
        }
        else
        {
            game.Dispose();
        }

        Assert.Equal((5_001, Level), Found());
    }

    [Fact]
    public void A_full_disk_gives_no_second_gift_and_the_wait_is_written_later()
    {
        var full = false;
        using var game = Start(path => Fail(when: full && path.Contains("LastFreeChips")));
        Undisturbed.Begin(game.Game);
        game.Run(seconds: 10);
        BlackjackApplication.Navigation.Push<AddCoinsScreen>();
        game.Run(seconds: 1);
        full = true;
        game.Play("tap FreeChips\nwait 2.5");
        BlackjackApplication.Navigation.Push<AddCoinsScreen>();
        // The wait goes on although its record was refused: 09:56 fits ten minutes less the 2.5
        // and 1 seconds since the tap.
        game.Play("wait 1\nexpect TimeLeft 09:56");
        Assert.True(game.Game.SaveNow(), "No purchase has to wait for such a record.");

        full = false;
        game.Run(seconds: 11);
        Assert.NotEqual(DateTime.MinValue, SimpleStorage.Instance.Load("LastFreeChipsGotTime", DateTime.MinValue));
    }

    [Fact]
    public void A_switch_is_kept_although_the_profile_cannot_be_opened()
    {
        using (Start(path => Fail(when: path == ProfileFile)))
        {
            new PlayerProfile().AddCredit(1);
            new GameSettings().SoundEnabled = false;
        }

        using var game = Start();
        Assert.False(new GameSettings().SoundEnabled);
    }

    [Fact]
    public void A_folder_that_cannot_be_written_still_gives_its_progress()
    {
        using var game = Start(path => Fail(when: path == home.Data));
        Assert.Equal(5_000, new PlayerProfile().Credit);
        Assert.False(game.Game.SaveNow());
    }

    [Theory]
    [InlineData("\"Credit\":5000", "\"Credit\":-5")]
    [InlineData("\"Level\":7", "\"Level\":-3")]
    public void A_profile_that_no_game_leads_to_counts_as_damaged(string good, string bad)
    {
        // Only the newer file is changed, so the start falls back to the copy with 4,000. Were the
        // text not found, Replace would change nothing and 5,000 would fail the test.
        File.WriteAllText(ProfileFile, File.ReadAllText(ProfileFile).Replace(good, bad));
        Assert.Equal((4_000, Level), Found());
    }

    [Fact]
    public void A_debt_that_a_tester_has_set_is_no_fortune()
    {
        using var game = Start();
        var profile = new PlayerProfile { Credit = -5 };
        profile.AddCredit(10);
        Assert.Equal(5, profile.Credit);
    }

    [Fact]
    public void Of_the_files_that_a_server_can_name_only_a_bad_download_is_touched()
    {
        using var game = Start();
        var download = FileDownloader.Instance.LocalFilenameForUrl("https://server/broken.json");
        SafeFile.WriteText(download, "{broken");
        var besideTheCache = Path.Combine(FileDownloader.Instance.DownloadPath, "..", "SimpleStorage", "PlayerData.json");
        // The profile is an object, so reading it as an array fails like the broken download does.
        // It is named directly and by a path that climbs out of the download folder, and must
        // survive both.
        foreach (var path in new[] { download, ProfileFile, besideTheCache }) Assert.Null(JSON.DeserializeFromFile<int[]?>(path, null));

        Assert.Empty(Directory.GetFiles(FileDownloader.Instance.DownloadPath));
        Assert.Equal(5_000, new PlayerProfile().Credit);
    }

    static void Fail(bool when)
    {
        if (when) throw new IOException("The disk does not answer.");
    }

    HeadlessGame Start(Action<string>? trouble = null) => HeadlessGame.Start(setup => home.Around(setup) with { DiskTrouble = trouble });

    void Save(params long[] credits)
    {
        using var game = Start();
        var profile = new PlayerProfile { Level = Level };
        // Each assignment counts as a save, which moves the credit before it into the last good
        // copy.
        foreach (var credit in credits) profile.Credit = credit;
    }

    (long Credit, int Level) Found()
    {
        using var game = Start();
        var profile = new PlayerProfile();
        return (profile.Credit, profile.Level);
    }
}
