/*
 * Keeps each answer by name, null included, so a missing or unreadable sound is not looked up or
 * logged again. The folder is listed once, when a name is first needed, so files added later are
 * not noticed. A clip's length is read only when the clip is first asked for.
 */
namespace Engine;

/// <summary>Finds the packaged sounds by file name, in any sub-folder. A missing one is logged once, and the game goes on without it.</summary>
sealed class SoundLibrary
{
    readonly Dictionary<string, SoundClip?> clips = [];
    readonly Lazy<Dictionary<string, string>> files;
    readonly Journal journal;

    public SoundLibrary(string folder, Journal journal)
    {
        this.journal = journal;
        files = new(() => FilesIn(folder));
    }

    public SoundClip? Find(string name)
    {
        if (clips.TryGetValue(name, out var known)) return known;
        return clips[name] = files.Value.TryGetValue(name, out var file) ? Read(name, file) : Missing(name);
    }

    /// <summary>
    /// Counts up from 1 and stops at the first gap or unreadable file: with "step-1", "step-2" and
    /// "step-4" it gives two clips.
    /// </summary>
    public IReadOnlyList<SoundClip> Variations(string name)
    {
        var found = new List<SoundClip>();
        while (files.Value.ContainsKey($"{name}-{found.Count + 1}") && Find($"{name}-{found.Count + 1}") is { } clip) found.Add(clip);
        // The loop skips an absent name without a word, so this lookup is what logs it.
        if (found.Count == 0) Find($"{name}-1");
        return found;
    }

    // Names are taken from the folder's listing, so that they are case-sensitive on every system.
    Dictionary<string, string> FilesIn(string folder)
    {
        if (Directory.Exists(folder))
        {
            // Of files that share a name, in other sub-folders or with other extensions, one is
            // kept; ToDictionary would throw on a duplicate.
            return Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories)
                .DistinctBy(Path.GetFileNameWithoutExtension)
                .ToDictionary(file => Path.GetFileNameWithoutExtension(file));
        }

        journal.Warning($"There are no sounds: the folder {folder} is missing.");
        return [];
    }

    SoundClip? Read(string name, string file)
    {
        try
        {
            return new SoundClip(name, file, SoundLength.Of(file));
        }
        catch (Exception error) when (error is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            journal.Warning($"The sound {file} cannot be read and is left out: {error.Message}");
            return null;
        }
    }

    SoundClip? Missing(string name)
    {
        // With an empty listing it stays quiet; a missing folder has already been logged once.
        if (files.Value.Count > 0) journal.Warning($"There is no sound \"{name}\": add {name}.wav to resources/sounds.");
        return null;
    }
}
