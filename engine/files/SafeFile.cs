using System.Text;

namespace Engine;

/// <summary>
/// The game's own saves, which survive a program killed at any moment: whoever reads gets the old content or the new one,
/// whole. The last good content stays beside the file and stands in when the file itself cannot be read. Read, write and
/// delete such a file only through here.
/// </summary>
public static class SafeFile
{
    const int TriesToOpen = 3;

    static readonly TimeSpan BetweenTries = TimeSpan.FromMilliseconds(15);
    static readonly UTF8Encoding Utf8 = new(encoderShouldEmitUTF8Identifier: false);

    static GameFiles? Files => RunningGame.IsAny ? RunningGame.Current.Files : null;

    /// <summary>Writes the text; <paramref name="forUserOnly"/> keeps other people on this machine from reading it.</summary>
    /// <exception cref="IOException">The disk is full, or the file could not be opened when it was to be read.</exception>
    /// <exception cref="UnauthorizedAccessException">The user has no permission to write in the folder.</exception>
    public static void WriteText(string path, string text, bool forUserOnly = false) => WriteBytes(path, Utf8.GetBytes(text), forUserOnly);

    /// <inheritdoc cref="WriteText"/>
    public static void WriteBytes(string path, ReadOnlySpan<byte> content, bool forUserOnly = false)
    {
        Files?.AboutToChange(path);
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        var fresh = path + ".temp";
        WriteFresh(fresh, content, forUserOnly);

        if (Files is { } files) files.SwapAndFlush(path, Swap);
        else Swap();

        void Swap()
        {
            if (IsThere(path)) File.Replace(fresh, path, BackupOf(path));
            else File.Move(fresh, path);
        }
    }

    /// <summary>
    /// The text of the file, or null. Content that <paramref name="isGood"/> refuses is kept under another name, and the last good one is
    /// read in its place. A file that cannot be opened stays as it is until the next start: nothing is written over it.
    /// </summary>
    public static string? ReadText(string path, Func<string, bool>? isGood = null) => Read(path, SharedFile.Decode, isGood);

    /// <inheritdoc cref="ReadText"/>
    public static byte[]? ReadBytes(string path, Func<byte[], bool>? isGood = null) => Read(path, static bytes => bytes, isGood);

    public static void Delete(string path)
    {
        if (!Directory.Exists(Path.GetDirectoryName(Path.GetFullPath(path)))) return;
        Files?.AboutToChange(path);

        // Delete the backup first. If a kill left only the backup, it would bring the deleted file back.
        File.Delete(BackupOf(path));
        File.Delete(path);
    }

    static string BackupOf(string path) => path + ".bak";

    // File.Exists also says no when the system cannot tell. This throws in that case.
    static bool IsThere(string path) => (int)new FileInfo(path).Attributes != -1;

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
            try
            {
                if (ReadPatiently(candidate) is not { } bytes) continue;
                var content = decode(bytes);
                if (isGood == null || isGood(content)) return content;
                SetAside(candidate);
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                Files?.LeaveAlone(path, error);
            }
        }

        return null;
    }

    // A scanner or a backup program may hold the file for a moment.
    static byte[]? ReadPatiently(string path)
    {
        for (var tries = 1; ; tries++)
        {
            try
            {
                Files?.AboutToTouch(path);
                return IsThere(path) ? SharedFile.ReadBytes(path) : null;
            }
            catch (IOException) when (tries < TriesToOpen)
            {
                if (!RunningGame.IsAny || !RunningGame.Current.Stepped) Thread.Sleep(BetweenTries);
            }
        }
    }

    internal static void SetAside(string path)
    {
        var kept = path + ".unreadable";
        for (var number = 2; File.Exists(kept); number++) kept = $"{path}.unreadable{number}";
        Files?.AboutToTouch(path);
        File.Move(path, kept);
        if (RunningGame.IsAny) RunningGame.Current.Journal.Warning($"{path} holds nothing usable. It is kept as {kept}.");
    }
}
