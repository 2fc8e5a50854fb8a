using Raylib_cs;

namespace Engine;

/// <summary>The graphics card's copy of a texture.</summary>
sealed unsafe class CardTexture(CardMemory memory, bool hasCard)
{
    const int SharpAtAnAngle = 8;

    int width;
    int height;
    int version;
    long bytes;

    public uint Number { get; private set; }

    ~CardTexture()
    {
        if (Number != 0) memory.Drop(CardThing.Texture, Number);
        if (bytes > 0) GC.RemoveMemoryPressure(bytes);
    }

    /// <summary>Takes over what changed since the last time.</summary>
    public void Update(Texture texture)
    {
        if (version == texture.Version) return;
        version = texture.Version;
        using var pixels = texture.TakePixels();
        var format = pixels.BytesPerPixel == 1 ? PixelFormat.UncompressedGrayscale : PixelFormat.UncompressedR8G8B8A8;
        if (Number != 0 && (width, height) == (pixels.Width, pixels.Height))
        {
            Rlgl.UpdateTexture(Number, 0, 0, width, height, format, (void*)pixels.GetPixels());
        }
        else
        {
            Load(pixels.Width, pixels.Height, pixels.ByteCount, format, (void*)pixels.GetPixels());
        }

        SetFilter(texture.Use, format);
    }

    void Load(int newWidth, int newHeight, long newBytes, PixelFormat format, void* pixels)
    {
        if (Number != 0) Rlgl.UnloadTexture(Number);
        Number = Rlgl.LoadTexture(pixels, newWidth, newHeight, format, 1);
        (width, height) = (newWidth, newHeight);

        // The collector sees only this small object, and would let the card run full.
        if (bytes > 0) GC.RemoveMemoryPressure(bytes);
        bytes = newBytes;
        if (bytes > 0) GC.AddMemoryPressure(bytes);
    }

    void SetFilter(TextureUse use, PixelFormat format)
    {
        var wrap = use == TextureUse.Tile ? Rlgl.TEXTURE_WRAP_REPEAT : Rlgl.TEXTURE_WRAP_CLAMP;
        Rlgl.TextureParameters(Number, Rlgl.TEXTURE_WRAP_S, wrap);
        Rlgl.TextureParameters(Number, Rlgl.TEXTURE_WRAP_T, wrap);
        Rlgl.TextureParameters(Number, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        if (use == TextureUse.Display)
        {
            Rlgl.TextureParameters(Number, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
            return;
        }

        int levels;
        Rlgl.GenTextureMipmaps(Number, width, height, format, &levels);
        Rlgl.TextureParameters(Number, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_MIP_LINEAR);
        if (hasCard) Rlgl.TextureParameters(Number, Rlgl.TEXTURE_FILTER_ANISOTROPIC, SharpAtAnAngle);
    }
}
