using System.Text;

namespace Engine;

/// <summary>
/// Files that survive a program killed at any moment: whoever reads gets the old content or the new one, whole. The last
/// good content stays beside the file and stands in when the file itself cannot be read. Read, write and delete such a file
/// only through here.
/// </summary>
public static class SafeFile
{
    static readonly UTF8Encoding Utf8 = new(encoderShouldEmitUTF8Identifier: false);

    /// <summary>Writes the text; <paramref name="forUserOnly"/> keeps other people on this machine from reading it.</summary>
    /// <exception cref="IOException">The disk is full, or something else stands in the way.</exception>
    /// <exception cref="UnauthorizedAccessException">The folder belongs to somebody else.</exception>
    public static void WriteText(string path, string text, bool forUserOnly = false) => WriteBytes(path, Utf8.GetBytes(text), forUserOnly);

    /// <inheritdoc cref="WriteText"/>
    public static void WriteBytes(string path, ReadOnlySpan<byte> content, bool forUserOnly = false)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        var fresh = path + ".temp";
        WriteFresh(fresh, content, forUserOnly);

        if (File.Exists(path)) File.Replace(fresh, path, BackupOf(path));
        else File.Move(fresh, path);

        if (RunningGame.IsAny) RunningGame.Current.Files.FlushLater(path);
    }

    /// <summary>
    /// The text of the file, or none. Content that <paramref name="isGood"/> refuses is kept under another name, and the last
    /// good one is read in its place.
    /// </summary>
    public static string? ReadText(string path, Func<string, bool>? isGood = null) => Read(path, Decode, isGood);

    /// <inheritdoc cref="ReadText"/>
    public static byte[]? ReadBytes(string path, Func<byte[], bool>? isGood = null) => Read(path, static bytes => bytes, isGood);

    public static void Delete(string path)
    {
        if (!Directory.Exists(Path.GetDirectoryName(Path.GetFullPath(path)))) return;

        // The backup goes first: were it left alone for a moment, it would stand in for the file.
        File.Delete(BackupOf(path));
        File.Delete(path);
    }

    static string BackupOf(string path) => path + ".bak";

    static void WriteFresh(string path, ReadOnlySpan<byte> content, bool forUserOnly)
    {
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write, Share = FileShare.None };
        if (forUserOnly && !OperatingSystem.IsWindows())
        {
            // Permissions are given only to a file that is new. On Windows the user's folders are private already.
            File.Delete(path);
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        }

        using var file = new FileStream(path, options);
        file.Write(content);
    }

    static T? Read<T>(string path, Func<byte[], T> decode, Func<T, bool>? isGood)
        where T : class
    {
        foreach (var candidate in new[] { path, BackupOf(path) })
        {
            if (!File.Exists(candidate)) continue;
            try
            {
                var content = decode(ReadShared(candidate));
                if (isGood == null || isGood(content)) return content;
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                Report($"{candidate} cannot be read: {error.Message}");
            }

            SetAside(candidate);
        }

        return null;
    }

    static string Decode(byte[] bytes)
    {
        using var reader = new StreamReader(new MemoryStream(bytes), Utf8);
        return reader.ReadToEnd();
    }

    // The flush to the disk may have the file open at the same time.
    static byte[] ReadShared(string path)
    {
        using var file = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);
        var bytes = new byte[file.Length];
        file.ReadExactly(bytes);
        return bytes;
    }

    static void SetAside(string path)
    {
        var kept = path + ".unreadable";
        for (var number = 2; File.Exists(kept); number++) kept = $"{path}.unreadable{number}";
        try
        {
            File.Move(path, kept);
            Report($"{path} holds nothing usable. It is kept as {kept}.");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Report($"{path} holds nothing usable and cannot be kept under another name: {error.Message}");
        }
    }

    static void Report(string problem)
    {
        if (RunningGame.IsAny) RunningGame.Current.Journal.Warning(problem);
    }
}
