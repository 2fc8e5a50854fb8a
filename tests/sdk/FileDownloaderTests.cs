/*
 * Checks that FileDownloader keeps one local copy per address, unpacks gzip files, and limits how
 * many requests run at once. Each test puts a FakeServer beneath the game's web access and
 * compares the resulting path with the requests the server recorded. A failed download gives null
 * instead of a path.
 */
using System.IO.Compression;
using System.Text;
using Engine;
using KestRune;
using Xunit;

namespace Tests.Sdk;

public sealed class FileDownloaderTests
{
    [Fact]
    public void A_file_is_fetched_once_and_again_only_when_it_has_gone()
    {
        var server = new FakeServer(_ => (200, "hello"));
        using var game = HeadlessGame.Start(setup => setup with { WebHandler = server });
        var files = FileDownloader.Instance;
        const string Address = "https://files/deep/picture.png?v=3";

        // Both calls are made before a frame runs, so the second has to join the download in
        // progress rather than start its own.
        var first = files.DownloadFile(Address);
        var second = files.DownloadFile(Address);
        var path = game.ResultOf(first)!;
        Assert.Equal(path, game.ResultOf(second));
        Assert.Equal(path, game.ResultOf(files.DownloadFile(Address)));
        // A path that is already local comes back unchanged and without a request.
        Assert.Equal(path, game.ResultOf(files.DownloadFile(path)));
        Assert.Equal("hello", File.ReadAllText(path));
        // The name keeps the extension but neither the folders nor the query of the address.
        Assert.Equal("276980681BE01BF84FCFBE5221D241524027636B0228F650CE0473AAD5A7E328.png", Path.GetFileName(path));
        Assert.Single(server.Asked);

        File.Delete(path);
        Assert.Equal(path, game.ResultOf(files.DownloadFile(Address)));
        Assert.Equal(2, server.Asked.Count);
    }

    [Theory]
    [InlineData("whole.gz", 200, "unpacked")]
    [InlineData("broken.gz", 200, null)]
    [InlineData("endless.gz", 200, null)]
    [InlineData("missing", 404, null)]
    [InlineData("unreachable", 0, null)]
    public void What_could_not_be_fetched_whole_leaves_nothing_behind_and_can_be_tried_again(string name, int code, string? content)
    {
        // Spaces pack very small, so the endless file is over the limit only once it is unpacked,
        // by a single character.
        var packed = Pack(name == "endless.gz" ? new string(' ', WebRequest.UsualLongestAnswer + 1) : "unpacked");
        // A gzip file ends with 8 bytes of checksum and length. Cutting 12 removes those and the
        // last bytes of the packed data too.
        var server = new FakeServer(address => (code, address.Contains("broken") ? packed[..^12] : packed));
        using var game = HeadlessGame.Start(setup => setup with { WebHandler = server });
        for (var attempt = 1; attempt <= 2; attempt++)
        {
            var path = game.ResultOf(FileDownloader.Instance.DownloadFile("https://files/" + name));
            Assert.Equal(content, path == null ? null : File.ReadAllText(path));
            // A failure is not remembered, so the second attempt asks again and makes two
            // requests. A success is served from disk and stays at one.
            Assert.Equal(content == null ? attempt : 1, server.Asked.Count);
        }

        // CreateDirectory also returns a folder that exists already, so the count works even if
        // nothing was ever saved.
        var folder = Directory.CreateDirectory(FileDownloader.Instance.DownloadPath);
        Assert.Equal(content == null ? 0 : 1, folder.GetFiles().Length);
    }

    [Fact]
    public void Three_files_come_at_a_time()
    {
        var gate = new Completion();
        var server = new FakeServer(_ => (200, "hello")) { Gate = gate.Task };
        using var game = HeadlessGame.Start(setup => setup with { WebHandler = server });
        // The addresses differ, because equal ones would share a single download.
        var all = Waits.All(Enumerable.Range(0, 5).Select(number => FileDownloader.Instance.DownloadFile($"https://files/{number}")));
        game.Run(seconds: 1);
        Assert.Equal(3, server.Asked.Count);

        gate.Complete();
        game.Run(seconds: 1);
        Assert.True(all.IsCompletedSuccessfully);
        Assert.Equal(5, server.Asked.Count);
    }

    static byte[] Pack(string text)
    {
        using var packed = new MemoryStream();
        // The zip stream must be closed before ToArray, since closing writes the final block and
        // the trailer. MemoryStream still gives its bytes after it has been closed.
        using (var zip = new GZipStream(packed, CompressionLevel.Fastest)) zip.Write(Encoding.UTF8.GetBytes(text));
        return packed.ToArray();
    }
}
