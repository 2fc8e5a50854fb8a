using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>A picture on the graphics card that can be drawn into, and then shown.</summary>
sealed unsafe class CardTarget : IDisposable
{
    readonly CardMemory memory;
    readonly uint frame;

    public CardTarget(int width, int height, CardMemory memory)
    {
        this.memory = memory;
        Size = new(width, height);
        frame = Rlgl.LoadFramebuffer();
        Texture = Rlgl.LoadTexture(null, width, height, PixelFormat.UncompressedR8G8B8A8, 1);
        Rlgl.TextureParameters(Texture, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(Texture, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(Texture, Rlgl.TEXTURE_WRAP_S, Rlgl.TEXTURE_WRAP_CLAMP);
        Rlgl.TextureParameters(Texture, Rlgl.TEXTURE_WRAP_T, Rlgl.TEXTURE_WRAP_CLAMP);
        Rlgl.EnableFramebuffer(frame);
        Rlgl.FramebufferAttach(frame, Texture, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        Depths = Rlgl.LoadTextureDepth(width, height, false);
        Rlgl.FramebufferAttach(frame, Depths, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
        Rlgl.DisableFramebuffer();
    }

    ~CardTarget()
    {
        memory.Drop(CardThing.Texture, Texture);
        memory.Drop(CardThing.Frame, frame);
    }

    public Vector2 Size { get; }

    public uint Texture { get; }

    /// <summary>The texture that holds its depth buffer.</summary>
    public uint Depths { get; }

    /// <summary>Returns the target if it has this size, and otherwise replaces it with one that has.</summary>
    public static CardTarget Fitting(ref CardTarget? target, Vector2 size, CardMemory memory)
    {
        var (width, height) = (Math.Max(1, (int)size.X), Math.Max(1, (int)size.Y));
        if (target?.Size == new Vector2(width, height)) return target;
        target?.Dispose();
        return target = new CardTarget(width, height, memory);
    }

    /// <summary>Directs all further drawing to this target, or to the window when it is null.</summary>
    public static void Begin(CardTarget? target, Vector2 size)
    {
        if (target == null) Rlgl.DisableFramebuffer();
        else Rlgl.EnableFramebuffer(target.frame);
        Rlgl.Viewport(0, 0, (int)size.X, (int)size.Y);
    }

    /// <summary>Clears the target that was last passed to <see cref="Begin"/>.</summary>
    public static void Clear(Color color)
    {
        Rlgl.ClearColor(color.Red, color.Green, color.Blue, color.Alpha);
        Rlgl.ClearScreenBuffers();
    }

    public void Dispose()
    {
        Rlgl.UnloadTexture(Texture);
        Rlgl.UnloadFramebuffer(frame);
        GC.SuppressFinalize(this);
    }
}
