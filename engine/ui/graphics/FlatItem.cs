using System.Numerics;

namespace Engine;

/// <summary>What a step of the flat display draws.</summary>
public enum FlatKind
{
    /// <summary>A texture, or a plain colour when there is none.</summary>
    Picture,

    /// <summary>The blurred table, seen through a rounded pane.</summary>
    Glass,

    /// <summary>Everything that a camera of the display sees, such as the chips in their tray.</summary>
    Things,

    /// <summary>Triangles made by the game, such as particles on a screen.</summary>
    Triangles,
}

/// <summary>One step of drawing the flat display. The canvases list them in order, the graphics draw them.</summary>
public readonly record struct FlatItem
{
    public static readonly Box WholePicture = new(0, 0, 1, 1);

    public FlatKind Kind { get; init; }

    public Texture? Texture { get; init; }

    /// <summary>From the units of <see cref="Area"/> to pixels, origin bottom left.</summary>
    public Matrix4x4 Place { get; init; }

    public Box Area { get; init; }

    /// <summary>Which part of the texture is shown, 0 to 1 from its top left.</summary>
    public Box Part { get; init; }

    /// <summary>Colour and strength, premultiplied: half strength is half of all four.</summary>
    public Vector4 Tint { get; init; }

    /// <summary>Nothing outside is drawn; in pixels.</summary>
    public Box? Clip { get; init; }

    /// <summary>The corner radius of a glass pane, in the units of <see cref="Area"/>.</summary>
    public float Radius { get; init; }

    /// <summary>How much of each side a glass pane takes to fade out, 0 to 0.5.</summary>
    public float SideFade { get; init; }

    /// <summary>Its picture covers <see cref="Area"/>, which may be larger than <see cref="Clip"/>.</summary>
    public Camera? Camera { get; init; }

    /// <summary>The corners stand in the units that <see cref="Place"/> turns into pixels.</summary>
    public FlatTriangles? Triangles { get; init; }

    /// <summary>Covers the whole window and lets nothing shine through.</summary>
    public bool Hides(Box window)
    {
        var solid = Kind == FlatKind.Picture ? Texture is null or { Opaque: true } : Kind == FlatKind.Glass && Radius == 0 && SideFade == 0;
        if (!solid || Tint.W < 1 || Clip != null || Place.M12 != 0) return false;
        var covered = FlatElement.Bounds(Area, Place).Shared(window);
        return covered.Width > window.Width - 0.5f && covered.Height > window.Height - 0.5f;
    }
}
