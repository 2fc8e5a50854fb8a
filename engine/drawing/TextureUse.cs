namespace Engine;

/// <summary>Where a texture is shown, which decides how the graphics filter and repeat it.</summary>
public enum TextureUse
{
    /// <summary>On the flat display, one picture pixel for one screen pixel.</summary>
    Display,

    /// <summary>On a thing in the room, seen from any angle.</summary>
    Surface,

    /// <summary>As <see cref="Surface"/>, on a thing so small that only a very large window shows it in full.</summary>
    SmallSurface,

    /// <summary>As <see cref="Surface"/>, repeated without a seam.</summary>
    Tile,
}
