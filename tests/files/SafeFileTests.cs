using Engine;
using Xunit;

namespace Tests.Files;

public sealed class SafeFileTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("safe-file-").FullName;

    string Target => Path.Combine(folder, "progress.json");

    [Fact]
    public void A_program_killed_while_saving_leaves_a_whole_file_that_is_never_older_than_before()
    {
        var last = 0;
        for (var kill = 0; kill < 6; kill++)
        {
            using var program = EndlessSaver.Start(Target);
            for (var saves = 0; saves < 5 + kill; saves++) program.StandardOutput.ReadLine();
            program.Kill();
            program.WaitForExit();

            var number = EndlessSaver.NumberIn(Target);
            Assert.True(number > last, $"Kill {kill}: found {number} after {last}");
            last = number;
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
        SafeFile.WriteText(Target, file ?? "");
        if (file == null) File.Delete(Target);

        Assert.Equal(read, SafeFile.ReadText(Target, text => text != "cut off"));

        SafeFile.WriteText(Target, "next");
        SafeFile.WriteText(Target, "after next");
        var spoilt = new[] { file, read == file ? null : backup }.Count(text => text == "cut off");
        Assert.Equal(spoilt, Directory.GetFiles(folder).Count(path => File.ReadAllText(path) == "cut off"));
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);
}
