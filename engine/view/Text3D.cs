using System.Numerics;

namespace Engine;

/// <summary>A text in the 3D room, upright and centred on its object. It shrinks to stay within its width.</summary>
public sealed class Text3D(TextRole role) : Visible
{
    /// <summary>Sharp enough for letters that fill a tenth of a large window.</summary>
    const float PixelsPerLetter = 96;

    readonly TextRole role = role;

    [StartsFresh]
    PaintedText? painted;

    [StartsFresh]
    Material? material;

    public string Text { get; set; } = "";

    /// <summary>The font size in metres.</summary>
    public float LetterSize { get; set; } = 0.01f;

    /// <summary>In metres.</summary>
    public float Width { get; set; } = 0.1f;

    public TextAlign Align { get; set; } = TextAlign.Middle;

    /// <summary>Takes the place of the role's colour.</summary>
    public Color? Color { get; set; }

    public float Alpha { get; set; } = 1;

    /// <summary>Among see-through things, the higher ones are drawn later.</summary>
    public int DrawingLayer { get; init; }

    protected internal override void Show(CameraView view)
    {
        if (Text.Length == 0 || Alpha <= 0) return;
        painted ??= new PaintedText(Game.Style.Fonts, Name, role, TextureUse.Surface);
        painted.Set(Text, new TextFormat(role) { SmallestSize = role.Size / 8, Align = Align, Place = TextPlace.Middle, Color = Color });

        var metresPerUnit = LetterSize / role.Size;
        var pixelsPerUnit = PixelsPerLetter / role.Size;
        var (width, height) = (Width / metresPerUnit, role.Size * 2);
        var texture = painted.Show(width, height, pixelsPerUnit);
        material ??= new Material(PictureShader.Instance) { SeeThrough = true, Layer = DrawingLayer };
        material.Texture = texture;

        // The texture covers only the letters, so it is moved to their place in the text's box.
        var metresPerPixel = metresPerUnit / pixelsPerUnit;
        var middle = new Vector3(
            ((painted.Left + (texture.Width / 2f)) * metresPerPixel) - (Width / 2),
            (height * metresPerUnit / 2) - ((painted.Top + (texture.Height / 2f)) * metresPerPixel),
            0);
        var place = Matrix4x4.CreateScale(texture.Width * metresPerPixel, texture.Height * metresPerPixel, 1) * Matrix4x4.CreateTranslation(middle);
        view.Add(Mesh.Square, material, place * Transform.World, new Vector4(Alpha), CameraView.WholePicture);
    }
}
