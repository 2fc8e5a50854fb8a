using System.IO.Compression;
using System.Text;
using Engine;
using Newtonsoft.Json;

namespace Kestrune.UserDataSnapshot;

/// <summary>Writes a folder as a zip archive with its manifest, on any thread, while the game goes on saving.</summary>
sealed class SnapshotExport(string folder, Journal journal)
{
    public void ServeSnapshot(Stream response)
    {
        using var archive = new ZipArchive(response, ZipArchiveMode.Create, leaveOpen: true);
        var names = new List<string?>();
        foreach (var file in FolderWalk.EnumerateFilesSafe(folder))
        {
            var name = Path.GetRelativePath(folder, file.FullName).Replace('\\', '/');

            // Read first: an entry that has been begun cannot be taken back.
            if (name == SnapshotManifest.FileName || Read(file.FullName) is not { } content) continue;
            Add(archive, name, content);
            names.Add(name);
        }

        var manifest = JsonConvert.SerializeObject(new SnapshotManifest { Files = names }, Formatting.Indented);
        Add(archive, SnapshotManifest.FileName, Encoding.UTF8.GetBytes(manifest));
    }

    static void Add(ZipArchive archive, string name, byte[] content)
    {
        using var entry = archive.CreateEntry(name).Open();
        entry.Write(content);
    }

    byte[]? Read(string path)
    {
        try
        {
            return SharedFile.ReadBytes(path);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            journal.Warning($"{UserDataSnapshot.Tag} Failed to read file {path}");
            return null;
        }
    }
}
