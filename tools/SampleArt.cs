using Blackjack.Look;
using Engine;

/// <summary>Turns the sample film and pictures into the files that the game's own server publishes.</summary>
public sealed class SampleArt
{
    readonly Style style;

    public SampleArt(string resources)
    {
        style = new Style(new FontLibrary(Path.Combine(resources, "fonts")));
        Theme.Fill(style);
    }

    /// <summary>The content of an AVI file.</summary>
    public byte[] Film(int width = 640, int height = 360)
    {
        var film = new DealFilm(style);
        return AviFile.Of(rate: 20, DealFilm.Seconds, time => film.PictureAt(time, width, height));
    }

    public void WritePictures(string folder)
    {
        Directory.CreateDirectory(folder);
        foreach (var picture in CreativePictures.All(style)) File.WriteAllBytes(Path.Combine(folder, picture.Name + ".png"), picture.ToPng());
    }
}
