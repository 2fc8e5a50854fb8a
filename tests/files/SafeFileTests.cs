/*
 * Tests that SafeFile keeps readable content when a save breaks off. One test runs a game process,
 * kills it while it saves and compares what is left with the rounds it printed. The other leaves
 * damaged or missing files by hand and reads past them. xUnit makes a new instance for every case,
 * so each has a temporary folder of its own, which Dispose removes.
 */
using Engine;
using Xunit;

namespace Tests.Files;

public sealed class SafeFileTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("safe-file-").FullName;

    string Target => Path.Combine(folder, "progress.json");

    [Fact]
    public void A_game_killed_while_it_saves_goes_on_from_its_last_round_or_the_one_before()
    {
        for (var kill = 0; kill < 8; kill++)
        {
            // All eight games share the folder, so each starts from what the last kill left.
            using var game = EndlessGame.Start(folder);
            var round = 0;
            for (var i = 0; i < 3; i++) round = int.Parse(game.StandardOutput.ReadLine()!);

            // Each time a little further into the save.
            Thread.Sleep(kill);
            // Lines already in the pipe outlive the process, so the loop below finds the last
            // round that was printed.
            game.Kill();
            while (game.StandardOutput.ReadLine() is { } line) round = int.Parse(line);
            game.WaitForExit();

            var (progress, settings) = EndlessGame.FoundIn(folder);
            Assert.InRange(progress, round - 1, round);
            Assert.InRange(settings, round - 1, progress);
        }
    }

    [Theory]
    [InlineData("cut off", "old", "old")]
    [InlineData("cut off", "cut off", null)]
    [InlineData(null, "old", "old")]            // killed between the two steps of a swap
    [InlineData("new", "cut off", "new")]
    public void What_cannot_be_read_is_replaced_by_the_last_good_content_and_kept(string? file, string backup, string? read)
    {
        SafeFile.WriteText(Target, backup);
        // The second write turns the first content into the backup.
        SafeFile.WriteText(Target, file ?? "");
        if (file == null) File.Delete(Target);

        Assert.Equal(read, SafeFile.ReadText(Target, text => text != "cut off"));

        SafeFile.WriteText(Target, "next");
        SafeFile.WriteText(Target, "after next");
        // Two more saves must not wipe out spoilt content. Cut off twice gives 2; a spoilt backup
        // behind a readable file does not count, as nobody had to read it.
        var spoilt = new[] { file, read == file ? null : backup }.Count(text => text == "cut off");
        Assert.Equal(spoilt, Directory.GetFiles(folder).Count(path => File.ReadAllText(path) == "cut off"));
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);
}
