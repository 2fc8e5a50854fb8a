using SkiaSharp;

namespace Engine;

/// <summary>
/// Paints one control in a given state into <paramref name="area"/>, in design units. Its shadow or glow may go over the edge
/// by as much as the <see cref="ControlLook.Reach"/> says.
/// </summary>
public delegate void ControlPainter(SKCanvas canvas, SKRect area, in ControlFace face);
