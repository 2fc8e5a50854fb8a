namespace Engine;

/// <summary>
/// A file that changes too often to be replaced as a whole: it stays open until the game ends, and is written in place. What
/// was flushed survives a kill; the disk follows by itself, or at the next pause. Others may read it meanwhile.
/// </summary>
public sealed class OpenFile : IDisposable
{
    static readonly byte[] Zeros = new byte[64 * 1024];

    readonly RunningGame game = RunningGame.Current;
    readonly string path;
    readonly FileStream stream;

    /// <summary>Makes the file when there is none.</summary>
    /// <exception cref="IOException">It cannot be opened.</exception>
    /// <exception cref="UnauthorizedAccessException">The user has no permission to open it.</exception>
    public OpenFile(string path)
    {
        this.path = path;
        game.Files.AboutToTouch(path);
        stream = new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.ReadWrite | FileShare.Delete);
        game.Files.OpenFiles.Add(this);
        game.Lifecycle.PauseChanged += BringToDisk;
    }

    public long Length => stream.Length;

    public long Position => stream.Position;

    /// <exception cref="EndOfStreamException">The file is shorter.</exception>
    public void Read(long position, Span<byte> into)
    {
        stream.Position = position;
        stream.ReadExactly(into);
    }

    /// <summary>Reaches the system with the next <see cref="Flush"/>, or before anything is done at another position.</summary>
    public void Write(long position, ReadOnlySpan<byte> content)
    {
        game.Files.AboutToTouch(path);
        stream.Position = position;
        stream.Write(content);
    }

    /// <summary>Writes zeros. A file that is only made longer takes no room yet, and could not be filled once the disk is full.</summary>
    public void Reserve(long position, long count)
    {
        game.Files.AboutToTouch(path);
        for (var done = 0L; done < count; done += Zeros.Length)
        {
            RandomAccess.Write(stream.SafeFileHandle, Zeros.AsSpan(0, (int)Math.Min(Zeros.Length, count - done)), position + done);
        }
    }

    public void Truncate()
    {
        game.Files.AboutToTouch(path);
        stream.SetLength(0);
    }

    /// <summary>Does not wait for the disk.</summary>
    public void Flush() => stream.Flush();

    /// <summary>Closes a file whose content is invalid, and keeps it under another name.</summary>
    public void SetAside()
    {
        Dispose();
        SafeFile.SetAside(path);
    }

    public void Dispose()
    {
        game.Files.OpenFiles.Remove(this);
        game.Lifecycle.PauseChanged -= BringToDisk;
        WriteTheRest(stream.Dispose);
    }

    void BringToDisk(bool paused)
    {
        if (paused) WriteTheRest(() => game.Files.SwapAndFlush(path, Flush));
    }

    void WriteTheRest(Action write)
    {
        try
        {
            write();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            game.Journal.Warning($"The last change of {path} may be lost: {error.Message}");
        }
    }
}
