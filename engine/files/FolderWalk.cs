namespace Engine;

/// <summary>Goes through a folder and all below it, while others may change it.</summary>
public static class FolderWalk
{
    // A link may lead out of the folder, or in a circle.
    static readonly EnumerationOptions WithoutLinks = new() { AttributesToSkip = FileAttributes.ReparsePoint };

    /// <summary>A folder's own files come before those of its sub-folders. Links, and what cannot be listed, are left out.</summary>
    public static IEnumerable<FileInfo> EnumerateFilesSafe(string folder)
    {
        var entries = EntriesOf(folder);
        return entries.OfType<FileInfo>()
            .Concat(entries.OfType<DirectoryInfo>().SelectMany(static below => EnumerateFilesSafe(below.FullName)));
    }

    static FileSystemInfo[] EntriesOf(string folder)
    {
        try
        {
            return new DirectoryInfo(folder).GetFileSystemInfos("*", WithoutLinks);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return [];
        }
    }
}
