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

    /// <summary>How far away what it shows is, as another texture.</summary>
    public uint Depths { get; }

    /// <summary>Keeps a target of this size, or makes another one.</summary>
    public static CardTarget Fitting(ref CardTarget? target, Vector2 size, CardMemory memory)
    {
        var (width, height) = (Math.Max(1, (int)size.X), Math.Max(1, (int)size.Y));
        if (target?.Size == new Vector2(width, height)) return target;
        target?.Dispose();
        return target = new CardTarget(width, height, memory);
    }

    /// <summary>Whatever is drawn from now on goes here; without a target it goes to the window.</summary>
    public static void Begin(CardTarget? target, Vector2 size)
    {
        if (target == null) Rlgl.DisableFramebuffer();
        else Rlgl.EnableFramebuffer(target.frame);
        Rlgl.Viewport(0, 0, (int)size.X, (int)size.Y);
    }

    /// <summary>Empties what <see cref="Begin"/> named last.</summary>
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
