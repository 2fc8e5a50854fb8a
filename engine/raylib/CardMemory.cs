using System.Collections.Concurrent;
using Raylib_cs;

namespace Engine;

/// <summary>
/// Frees the graphics card's copies of textures and meshes that nothing uses any more. The garbage collector reports them on its own
/// thread, and they are freed on the main thread.
/// </summary>
sealed class CardMemory
{
    readonly ConcurrentQueue<(CardThing Kind, uint Number)> unused = new();

    /// <summary>Can be called on any thread.</summary>
    public void Drop(CardThing kind, uint number) => unused.Enqueue((kind, number));

    public void Clear()
    {
        while (unused.TryDequeue(out var next))
        {
            switch (next.Kind)
            {
                case CardThing.Texture: Rlgl.UnloadTexture(next.Number); break;
                case CardThing.Frame: Rlgl.UnloadFramebuffer(next.Number); break;
                case CardThing.Corners: Rlgl.UnloadVertexArray(next.Number); break;
                case CardThing.Buffer: Rlgl.UnloadVertexBuffer(next.Number); break;
            }
        }
    }
}

enum CardThing
{
    Texture,
    Frame,
    Corners,
    Buffer,
}
