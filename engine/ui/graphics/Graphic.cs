using System.Numerics;

namespace Engine;

/// <summary>Something that a canvas shows, in the rectangle of its object.</summary>
public abstract class Graphic : Component
{
    /// <summary>Multiplies every colour.</summary>
    public Color Tint { get; set; } = Color.White;

    /// <summary>Multiplies with the groups above.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>Stops touches, for itself or for the control that it belongs to.</summary>
    public bool Touchable { get; set; } = true;

    /// <summary>When false, masks above do not clip it.</summary>
    public bool Maskable { get; set; } = true;

    protected FlatTransform Place => Object.Place();

    /// <summary>How far it reaches over its rectangle, in units: what lies outside the window by more is not drawn.</summary>
    protected internal virtual float Reach => 0;

    protected internal abstract void Draw(FlatDrawing drawing);

    internal Vector4 PremultipliedTint(float groupAlpha)
    {
        var straight = Tint.ToVector();
        var alpha = straight.W * Alpha * groupAlpha;
        return new(straight.X * alpha, straight.Y * alpha, straight.Z * alpha, alpha);
    }
}
