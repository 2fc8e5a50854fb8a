using System.Text;
using HarfBuzzSharp;
using SkiaSharp;
using Buffer = HarfBuzzSharp.Buffer;

namespace Engine;

/// <summary>One font file: shapes text into glyphs. May be used from several threads at once.</summary>
public sealed class FontFace
{
    readonly Font? shaper;
    readonly int unitsPerEm = 1000;

    // Figures of equal width keep a running number from trembling.
    readonly Feature[] features =
    [
        new(Tag.Parse("tnum"), 1),
        new(Tag.Parse("lnum"), 1),
        new(Tag.Parse("kern"), 1),
    ];

    internal FontFace(string name, string file)
    {
        Name = name;
        Typeface = SKTypeface.FromFile(file) ?? throw new InvalidDataException($"{file} is no font.");
        unitsPerEm = Typeface.UnitsPerEm;
        using var data = Blob.FromFile(file);
        using var face = new Face(data, 0) { UnitsPerEm = unitsPerEm };
        shaper = new Shaper(face);
        shaper.SetScale(unitsPerEm, unitsPerEm);
        shaper.SetFunctionsOpenType();
        using var font = new SKFont(Typeface, unitsPerEm);
        CapitalHeight = font.Metrics.CapHeight > 0 ? font.Metrics.CapHeight / unitsPerEm : CapitalHeight;
    }

    /// <summary>Stands in when there is no font at all: takes up room and draws nothing.</summary>
    internal FontFace() => Name = "no font";

    public string Name { get; }

    /// <summary>The height of the capitals as a fraction of the font size.</summary>
    public float CapitalHeight { get; } = 0.7f;

    internal SKTypeface? Typeface { get; }

    public bool Has(Rune character) => shaper is not null && shaper.TryGetGlyph((uint)character.Value, out _);

    /// <summary>Turns text of one line into glyphs. <paramref name="tracking"/> is extra room between two of them.</summary>
    public GlyphRun Shape(ReadOnlySpan<char> text, float size, float tracking = 0)
    {
        if (shaper is null) return new(this, size, [], [], [], text.Length * size * 0.55f);

        using var buffer = new Buffer();
        buffer.AddUtf16(text);
        buffer.GuessSegmentProperties();
        shaper.Shape(buffer, features);

        var infos = buffer.GetGlyphInfoSpan();
        var places = buffer.GetGlyphPositionSpan();
        var glyphs = new ushort[infos.Length];
        var positions = new SKPoint[infos.Length];
        var advances = new float[infos.Length];
        var unit = size / unitsPerEm;
        var x = 0f;
        for (var i = 0; i < infos.Length; i++)
        {
            glyphs[i] = (ushort)infos[i].Codepoint;
            positions[i] = new(x + (places[i].XOffset * unit), -places[i].YOffset * unit);
            advances[i] = places[i].XAdvance * unit;
            x += advances[i] + tracking;
        }

        return new(this, size, glyphs, positions, advances, Math.Max(0, x - tracking));
    }

    /// <summary>
    /// Gives its native memory back, a copy of the whole file, once nobody uses the face any more; the library's own finalizer keeps it.
    /// The end of a game would be too soon: other threads may still paint.
    /// </summary>
    sealed class Shaper(Face face) : Font(face)
    {
        ~Shaper() => Dispose();
    }
}
