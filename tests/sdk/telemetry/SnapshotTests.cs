/*
 * Checks that a player's data folder can be exported over HTTP and restored elsewhere, and that a
 * bad snapshot or a kill in the middle does no damage. The export side runs a real server on the
 * loopback address and reads its zip with Download. The restore side gets its answers from a
 * FakeServer built by Serving. Most restore tests go through Restore, which lays down the old
 * files "a" and "own", runs the restore and returns the folder as one line of text for comparison.
 */
using System.IO.Compression;
using System.Net;
using System.Runtime.Versioning;
using System.Text;
using Blackjack;
using Engine;
using Kestrune.UserDataSnapshot;
using Tests.Files;
using Tests.Screens;
using Xunit;

namespace Tests.Sdk.Telemetry;

public sealed class SnapshotTests
{
    const string Address = "http://tester";

    /// <summary>
    /// Port 0 lets the system pick a free port, so the tests must use the endpoint that RunServer
    /// returns.
    /// </summary>
    static readonly IPEndPoint AnyPort = new(IPAddress.Loopback, 0);

    [Fact]
    public void A_snapshot_of_one_copy_plays_on_in_another()
    {
        Dictionary<string, byte[]> files;
        (long, int) stood;
        using (var first = new PlayedGame())
        {
            first.Headless.Play("tap Chip_25\ntap Deal\nwait 4\ntry Stand\nwait 8");
            // Sets this player's credit apart from that of the second copy's own player, so that a
            // restore without effect would be noticed.
            GameHost.Current.PlayerProfile!.Credit += 777;
            stood = Standing();
            files = Download(UserDataSnapshot.RunServer(first.Headless.Game.Files.DataFolder, AnyPort)!);
        }

        // The second copy has a player of its own.
        using var home = new GameHome();
        Play(setup => setup);
        Assert.Equal(stood, Play(setup => setup with { Arguments = ["--setsnapshot", Address], WebHandler = Serving(files) }));
        // This start has neither the argument nor the server, so the standing can only come from
        // what the restore left on disk.
        Assert.Equal(stood, Play(setup => setup));

        (long, int) Play(Func<GameSetup, GameSetup> change)
        {
            using var game = HeadlessGame.Start(setup => change(home.Around(setup)));
            GameStart.Begin(game.Game);
            game.Run(seconds: 8);
            return Standing();
        }

        // Reads the profile of the current game, which is shared state, so it has to be called
        // while the game in question is still running.
        static (long, int) Standing() => (GameHost.Current.PlayerProfile!.Credit, GameHost.Current.PlayerProfile.TotalGameCount);
    }

    [Fact]
    public void The_export_gives_the_folder_and_nothing_else()
    {
        using var game = HeadlessGame.Start();
        var data = game.Game.Files.DataFolder;
        Write(data, "below/kept", "old");
        Write(data, "../secret", "token");
        // An export that followed this link to the parent folder would include the secret as
        // up/secret.
        if (!OperatingSystem.IsWindows()) Directory.CreateSymbolicLink(Path.Combine(data, "up"), "..");
        var at = UserDataSnapshot.RunServer(data, AnyPort)!;

        var files = Download(at);
        Assert.Equal(["below/kept", "snapshot.json"], files.Keys);
        // Split without arguments cuts at all white space, so the layout of the JSON does not
        // matter. The manifest does not list itself.
        Assert.Equal("""{"files":["below/kept"]}""", string.Concat(Encoding.UTF8.GetString(files["snapshot.json"]).Split()));
        Assert.All(["/", "/getsnapshot/more"], path => Assert.Equal(HttpStatusCode.NotFound, Get(at, path).StatusCode));

        // The first server still holds this port. Failing to listen must give null and an Error
        // line instead of an exception.
        Assert.Null(UserDataSnapshot.RunServer(data, at));
        Assert.Equal([JournalKind.Info, JournalKind.Error], game.Lines.Select(line => line.Kind));
    }

    /// <summary>
    /// The names leave by a parent step, by way of a sibling whose name merely begins like "data",
    /// by an absolute path, and by resolving to the folder itself. The sibling would pass a plain
    /// comparison of prefixes that ignores the separator.
    /// </summary>
    [Theory]
    [InlineData("../escaped")]
    [InlineData("below/../../data-too/escaped")]
    [InlineData("/escaped")]
    [InlineData("below/..")]
    public void A_name_that_leaves_the_folder_is_not_even_fetched(string name)
    {
        var server = Serving($"{{ files: ['{name}', 'a', 'below/b'] }}");
        using var game = HeadlessGame.Start(setup => setup with { WebHandler = server });
        Assert.Equal("a:new below/b:new own:old", Restore(game));
        // The three requests are the manifest, "a" and "below/b". A refused name is skipped and
        // journaled while the rest is restored, and "own", which the snapshot does not mention,
        // stays.
        Assert.Equal(3, server.Asked.Count);
        Assert.Contains(name, Assert.Single(game.Lines, line => line.Kind != JournalKind.Info).Text);
    }

    [Theory]
    [InlineData("{ files: ['a', 'belo", "Failed to restore snapshot: ")]
    [InlineData("null", "Failed to parse snapshot.json")]
    [InlineData("{}", "Failed to parse snapshot.json")]
    [InlineData("{ files: ['a', 'missing'] }", "Failed to download missing: The server answered 404.")]
    [InlineData("{ files: ['a', 'endless'] }", "Failed to download endless: The answer is longer")]
    [InlineData("{ files: ['a', 'own/below'] }", "Failed to restore snapshot: ")]
    public void A_damaged_snapshot_changes_nothing_and_gives_one_line(string manifest, string said)
    {
        using var game = HeadlessGame.Start(setup => setup with { WebHandler = Serving(manifest) });
        // Where the manifest lists "a" ahead of the bad entry, that file could be fetched, yet it
        // must stay old: nothing may be put in place until everything has succeeded. In the last
        // case "own" is an existing file and cannot become a folder.
        Assert.Equal("a:old own:old", Restore(game));
        Assert.Contains(said, Assert.Single(game.Lines).Text);
        // The data folder must be the only one left under its parent, so a working folder beside
        // it would fail here.
        Assert.Single(Directory.GetDirectories(Path.GetDirectoryName(game.Game.Files.DataFolder)!));
    }

    [Fact]
    public void Nothing_is_written_through_a_link()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "Links need an administrator there.");
        // Unlike a name with parent steps, an entry that passes through a link cancels the whole
        // restore, which is why "a" stays old too.
        using var game = HeadlessGame.Start(setup => setup with { WebHandler = Serving("{ files: ['a', 'up/escaped'] }") });
        Directory.CreateSymbolicLink(Path.Combine(game.Game.Files.DataFolder, "up"), "..");
        Assert.Equal("a:old own:old", Restore(game));
        Assert.False(File.Exists(Path.Combine(game.Game.Files.DataFolder, "up", "escaped")));
    }

    [Fact]
    [UnsupportedOSPlatform("windows")]
    public void A_restore_opens_nothing_to_other_users()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "The user's folders are private there.");
        using var game = HeadlessGame.Start(setup => setup with { WebHandler = Serving("{ files: ['a'] }") });
        var data = game.Game.Files.DataFolder;
        // The file has to exist before its mode can be set. Restore writes it again later, which
        // keeps the mode.
        Write(data, "own", "old");
        string[] paths = [data, $"{data}/own", $"{data}/a"];
        foreach (var path in paths[..2]) File.SetUnixFileMode(path, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);

        Assert.Equal("a:new own:old", Restore(game));
        // Modes are compared in octal. The new "a" has to be readable by its owner alone, and the
        // folder and "own" must keep the 700 they were given.
        Assert.Equal(["700", "700", "600"], paths.Select(path => Convert.ToString((int)File.GetUnixFileMode(path), 8)));
    }

    [Fact]
    public void A_kill_at_any_step_of_a_restore_leaves_the_old_data_or_the_new()
    {
        using var home = new GameHome();
        using var leftovers = new GameHome();
        var root = Path.GetDirectoryName(home.Data)!;
        var steps = 0;
        // DiskTrouble is used as a hook: whenever the game calls it, the folder above the data is
        // copied as a kill at that moment would leave it, including anything that the restore
        // keeps beside the data.
        using (var game = HeadlessGame.Start(setup => home.Around(setup) with
        {
            WebHandler = Serving("{ files: ['a', 'below/b'] }"),
            DiskTrouble = _ => KeepWhatAKillWouldLeave(),
        }))
        {
            Restore(game);
            KeepWhatAKillWouldLeave();
        }

        // Starts a game on each copy, so that an interrupted restore can be completed or undone
        // before the files are listed. The query is lazy, so these games run one after another
        // inside the assertion.
        var found = Directory.GetDirectories(leftovers.Data).Select(left =>
        {
            using var next = HeadlessGame.Start(setup => setup with { DataFolder = Path.Combine(left, "data") });
            return Content(next.Game.Files.DataFolder);
        });
        // Demands both outcomes and no third. A mixture such as "a:new own:old" would show up as a
        // further entry.
        Assert.Equal(["a:new below/b:new own:old", "a:old own:old"], found.Distinct().Order());

        // The step number becomes the folder's name, so that no copy overwrites an earlier one.
        void KeepWhatAKillWouldLeave()
        {
            steps++;
            foreach (var file in FolderWalk.EnumerateFilesSafe(root).Where(file => file.Length > 0))
            {
                Write(leftovers.Data, $"{steps}/{Path.GetRelativePath(root, file.FullName)}", File.ReadAllText(file.FullName));
            }
        }
    }

    /// <summary>
    /// The restore must have completed without an exception after one second of game time, even for
    /// a damaged snapshot, whose trouble belongs in the journal.
    /// </summary>
    static string Restore(HeadlessGame game)
    {
        var data = game.Game.Files.DataFolder;
        Write(data, "a", "old");
        Write(data, "own", "old");
        var restore = UserDataSnapshot.RestoreSnapshot(Address, data);
        game.Run(seconds: 1);
        Assert.True(restore.IsCompletedSuccessfully);
        return Content(data);
    }

    /// <summary>
    /// Paths use forward slashes and the entries are sorted, so the text is the same on all
    /// systems, for example "a:new below/b:new own:old".
    /// </summary>
    static string Content(string folder) => string.Join(' ', FolderWalk.EnumerateFilesSafe(folder)
        .Select(file => $"{Path.GetRelativePath(folder, file.FullName).Replace('\\', '/')}:{File.ReadAllText(file.FullName)}")
        .Order());

    static void Write(string folder, string name, string text)
    {
        var path = Path.Combine(folder, name);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }

    /// <summary>
    /// Any name without a case of its own is served as "new", so a file's text tells whether it was
    /// replaced. The endless answer is 65 MiB, more than a restore accepts.
    /// </summary>
    static FakeServer Serving(string manifest) => new(address => address[Address.Length..] switch
    {
        "/snapshot.json" => (200, Encoding.UTF8.GetBytes(manifest)),
        "/missing" => (404, []),
        "/endless" => (200, new byte[65 << 20]),
        _ => (200, "new"u8.ToArray()),
    });

    static FakeServer Serving(Dictionary<string, byte[]> files) =>
        new(address => files.TryGetValue(address.Replace($"{Address}/", ""), out var content) ? (200, content) : (0, []));

    static HttpResponseMessage Get(IPEndPoint at, string path)
    {
        // A proxy configured on the machine could otherwise catch the request to the loopback
        // address.
        using var client = new HttpClient(new SocketsHttpHandler { UseProxy = false });
        return client.Send(new HttpRequestMessage(HttpMethod.Get, $"http://{at}{path}"));
    }

    static Dictionary<string, byte[]> Download(IPEndPoint at)
    {
        using var archive = new ZipArchive(Get(at, "/getsnapshot").Content.ReadAsStream());
        return archive.Entries.ToDictionary(entry => entry.FullName, entry =>
        {
            var content = new byte[entry.Length];
            // A decompressing stream may return fewer bytes than asked for, so a single Read could
            // leave the end of the array empty.
            entry.Open().ReadExactly(content);
            return content;
        });
    }
}
