using System.Collections.Concurrent;
using Raylib_cs;

namespace Engine;

/// <summary>
/// What the graphics card keeps for the game. A copy goes when nobody holds its original any more; the garbage collector
/// finds that out on its own thread, the card is cleared on the main one.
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
