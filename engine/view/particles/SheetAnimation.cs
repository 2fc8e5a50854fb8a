using System.Numerics;

namespace Engine;

/// <summary>A texture made of equal tiles, shown one after the other while a particle lives.</summary>
public readonly record struct SheetAnimation(int TilesX, int TilesY, float Cycles = 1)
{
    public bool Enabled => TilesX * TilesY > 1;

    /// <summary>The tile for a particle of this age (0 to 1), as left, top, width and height of the texture.</summary>
    public Vector4 TileAt(float age)
    {
        if (!Enabled) return CameraView.WholePicture;
        var count = TilesX * TilesY;
        var frame = (int)(age * count * Cycles) % count;
        var size = new Vector2(1f / TilesX, 1f / TilesY);
        return new(frame % TilesX * size.X, frame / TilesX * size.Y, size.X, size.Y);
    }
}
