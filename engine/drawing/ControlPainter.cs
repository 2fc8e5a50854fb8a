using SkiaSharp;

namespace Engine;

/// <summary>
/// Paints one control in a given state into <paramref name="area"/>, in design units. What reaches over the edge, such as
/// a shadow or a glow, may use the <see cref="Style.Bleed"/> around it.
/// </summary>
public delegate void ControlPainter(SKCanvas canvas, SKRect area, in ControlFace face);
