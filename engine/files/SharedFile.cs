namespace Engine;

/// <summary>Reads files so that others may write and replace them meanwhile. Windows refuses any other way while a file is flushed.</summary>
public static class SharedFile
{
    public static FileStream Open(string path) => new(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);

    public static byte[] ReadBytes(string path)
    {
        using var file = Open(path);
        if (file.Length > Array.MaxLength) throw new IOException($"{path} is too large to be read.");
        var bytes = new byte[file.Length];
        file.ReadExactly(bytes);
        return bytes;
    }

    public static string ReadText(string path) => Decode(ReadBytes(path));

    /// <summary>Decodes as UTF-8, unless a byte order mark says otherwise. The mark is dropped.</summary>
    internal static string Decode(byte[] bytes)
    {
        using var reader = new StreamReader(new MemoryStream(bytes));
        return reader.ReadToEnd();
    }
}
