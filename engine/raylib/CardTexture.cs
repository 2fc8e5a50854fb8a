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

    public bool IsOld(Texture texture) => version != texture.Version;

    /// <summary>Uploads the texture if it has changed since the last upload.</summary>
    public void Update(Texture texture)
    {
        if (!IsOld(texture)) return;
        version = texture.Version;
        using var pixels = texture.TakePixels();
        var format = pixels.Grey ? PixelFormat.UncompressedGrayscale : PixelFormat.UncompressedR8G8B8A8;
        if (Number != 0 && pixels.Levels == 1 && (width, height) == (pixels.Width, pixels.Height))
        {
            Rlgl.UpdateTexture(Number, 0, 0, width, height, format, (void*)pixels.Address);
            return;
        }

        if (Number != 0) Rlgl.UnloadTexture(Number);

        // A software renderer skips the largest mipmap level, which takes three quarters of the time and memory and is hardly seen.
        var halvings = !hasCard && texture.Use == TextureUse.SmallSurface ? 1 : 0;
        var skipped = halvings * pixels.FirstBytes;
        (width, height) = (pixels.Width >> halvings, pixels.Height >> halvings);
        Number = Rlgl.LoadTexture((void*)(pixels.Address + skipped), width, height, format, pixels.Levels - halvings);
        SetFilter(texture.Use);
        Count(pixels.Bytes - skipped);
    }

    void SetFilter(TextureUse use)
    {
        var wrap = use == TextureUse.Tile ? Rlgl.TEXTURE_WRAP_REPEAT : Rlgl.TEXTURE_WRAP_CLAMP;
        var far = use == TextureUse.Display ? Rlgl.TEXTURE_FILTER_LINEAR : Rlgl.TEXTURE_FILTER_MIP_LINEAR;
        Rlgl.TextureParameters(Number, Rlgl.TEXTURE_WRAP_S, wrap);
        Rlgl.TextureParameters(Number, Rlgl.TEXTURE_WRAP_T, wrap);
        Rlgl.TextureParameters(Number, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(Number, Rlgl.TEXTURE_MIN_FILTER, far);
        if (hasCard && use != TextureUse.Display) Rlgl.TextureParameters(Number, Rlgl.TEXTURE_FILTER_ANISOTROPIC, SharpAtAnAngle);
    }

    /// <summary>Reports the texture's size to the garbage collector, which would otherwise let the card's memory fill up.</summary>
    void Count(long newBytes)
    {
        if (bytes > 0) GC.RemoveMemoryPressure(bytes);
        bytes = newBytes;
        GC.AddMemoryPressure(bytes);
    }
}
