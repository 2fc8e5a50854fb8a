using Engine;

namespace Kestrune.Platform.Extra;

/// <summary>Scales rectangles.</summary>
public static class RectExtensions
{
    /// <summary>Makes a rectangle larger or smaller about its middle.</summary>
    public static Box Scale(this Box rect, float factor) => rect.Scale(factor, factor);

    /// <inheritdoc cref="Scale(Box, float)"/>
    public static Box Scale(this Box rect, float xFactor, float yFactor)
    {
        var (width, height) = (rect.Width * xFactor, rect.Height * yFactor);
        return new Box(rect.X + ((rect.Width - width) / 2), rect.Y + ((rect.Height - height) / 2), width, height);
    }
}
