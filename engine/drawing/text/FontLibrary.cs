using System.Collections.Concurrent;
using System.Text;

namespace Engine;

/// <summary>
/// The packaged fonts, found below one folder by file name and read when first needed. A missing font is reported once and
/// replaced by another. Many threads may use one library.
/// </summary>
public sealed class FontLibrary
{
    readonly Dictionary<string, string> files = new(StringComparer.OrdinalIgnoreCase);
    readonly ConcurrentDictionary<string, Lazy<FontFace>> faces = new(StringComparer.OrdinalIgnoreCase);
    readonly FontFace none = new();
    readonly string folder;
    readonly Action<string>? report;

    public FontLibrary(string folder, Action<string>? report = null)
    {
        this.folder = folder;
        this.report = report;
        if (Directory.Exists(folder))
        {
            foreach (var file in Directory.EnumerateFiles(folder, "*.?tf", SearchOption.AllDirectories))
                files[Path.GetFileNameWithoutExtension(file)] = file;
        }

        Fallbacks = [.. files.Keys.Order(StringComparer.Ordinal)];
        if (files.Count == 0) report?.Invoke($"No fonts found, so no text can be drawn: put the font files into {folder}.");
    }

    /// <summary>Names of the faces to ask, in this order, for a character that a text's own face lacks.</summary>
    public IReadOnlyList<string> Fallbacks { get; private set; }

    /// <summary>A face for text whose font does not matter.</summary>
    public FontFace Any => files.Count == 0 ? none : Face(Fallbacks[0]);

    /// <summary>Asks these faces first for characters that a text's own face lacks.</summary>
    public void Prefer(params string[] names) => Fallbacks = [.. names.Where(files.ContainsKey), .. Fallbacks.Except(names)];

    /// <summary>The face with this file name (without its ending).</summary>
    public FontFace Face(string name) => faces.GetOrAdd(name, Lazily).Value;

    /// <summary>The wanted face if it has the character, else the first that does. Without any it stays the wanted one.</summary>
    public FontFace FaceFor(Rune character, FontFace wanted) =>
        wanted.Has(character) ? wanted : Fallback(character) ?? wanted;

    /// <summary>The characters of a text that no face can draw, each once.</summary>
    public IReadOnlyList<Rune> Missing(string text)
    {
        var missing = new List<Rune>();
        foreach (var character in text.EnumerateRunes())
        {
            if (Rune.IsControl(character) || missing.Contains(character)) continue;
            if (Fallback(character) is null) missing.Add(character);
        }

        return missing;
    }

    FontFace? Fallback(Rune character)
    {
        foreach (var name in Fallbacks)
        {
            var face = Face(name);
            if (face.Has(character)) return face;
        }

        return null;
    }

    Lazy<FontFace> Lazily(string name) => new(() => Read(name));

    FontFace Read(string name)
    {
        if (files.TryGetValue(name, out var file))
        {
            try
            {
                return new(name, file);
            }
            catch (Exception error) when (error is IOException or InvalidDataException or UnauthorizedAccessException)
            {
                report?.Invoke($"The font {name} cannot be read: put a sound copy into {folder}. Another font takes its place.");
                return Replacement(name);
            }
        }

        if (files.Count > 0) report?.Invoke($"No font {name}: add its file to {folder}. Another font takes its place.");
        return Replacement(name);
    }

    FontFace Replacement(string missing)
    {
        foreach (var name in files.Keys.Order(StringComparer.Ordinal))
        {
            // A broken file would ask for its own replacement for ever.
            if (string.Equals(name, missing, StringComparison.OrdinalIgnoreCase)) continue;
            try
            {
                return new(name, files[name]);
            }
            catch (Exception error) when (error is IOException or InvalidDataException or UnauthorizedAccessException)
            {
                continue;
            }
        }

        return none;
    }
}
