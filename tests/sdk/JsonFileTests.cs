/*
 * Checks JSON stored in encrypted files and JSON read from packaged resources, above all what
 * happens when reading fails. The file test writes with one key, reads back, then tries a wrong
 * key and a damaged file. In the failing cases the caller gets its fallback, and the journal tells
 * of it.
 */
using Engine;
using KestRune;
using Xunit;

namespace Tests.Sdk;

public sealed class JsonFileTests
{
    /// <summary>
    /// The text is stored with two quotation marks. 30 letters make 32 bytes, two blocks of 16, and
    /// with the leading byte 33. 31 letters make 33 bytes, which are filled up to 48, and so 49.
    /// </summary>
    [Theory]
    [InlineData(30, 33)]     // with its quotation marks exactly two blocks
    [InlineData(31, 49)]
    public void An_encrypted_file_is_whole_blocks_behind_a_byte(int letters, int bytes)
    {
        using var game = HeadlessGame.Start();
        SDKCore.Settings.LocalFileEncryptionKey = "ours";
        var path = Path.Combine(game.Game.Files.DataFolder, "deep", "hidden.json");
        var text = new string('x', letters);
        JSON.SerializeToEncryptedFile(path, text);
        Assert.Equal(bytes, new FileInfo(path).Length);
        Assert.Equal(text, JSON.DeserializeFromEncryptedFile(path, ""));

        // The key is looked up on each use, so changing it here is enough to make the existing
        // file unreadable.
        SDKCore.Settings.LocalFileEncryptionKey = "theirs";
        Assert.Equal("default", JSON.DeserializeFromEncryptedFile(path, "default"));
        File.WriteAllBytes(path, [0]);
        Assert.Null(JSON.ReadEncryptedFile(path));
        Assert.Equal("default", JSON.DeserializeFromEncryptedFile(path, "default"));
        Assert.Contains(game.Lines, line => line.Text == $"[RORIDU] Failed to deserialize encrypted json file \"{path}\"");
    }

    /// <summary>
    /// The fallback of 7 is returned either way; the flag decides only whether a line is written.
    /// </summary>
    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 1)]
    public void Only_a_resource_that_has_to_be_there_is_missed(bool optional, int lines)
    {
        using var game = HeadlessGame.Start();
        Assert.Equal(7, JSON.DeserializeFromResources("NoSuchFile", 7, optional));
        Assert.Equal(lines, game.Lines.Count);
    }
}
