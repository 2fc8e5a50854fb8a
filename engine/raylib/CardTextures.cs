using System.Runtime.CompilerServices;
using Raylib_cs;

namespace Engine;

/// <summary>Finds the graphics card's copy of a texture, and makes it when it is first shown.</summary>
sealed class CardTextures(CardMemory memory, bool hasCard)
{
    readonly ConditionalWeakTable<Texture, CardTexture> copies = [];
    readonly ConditionalWeakTable<Texture, CardTarget> drawn = [];
    readonly List<Texture> wanted = [];

    /// <summary>The picture on the card into which a camera draws this render target. It is made on first use.</summary>
    public CardTarget TargetOf(RenderTarget target)
    {
        if (!drawn.TryGetValue(target.Texture, out var picture))
        {
            drawn.Add(target.Texture, picture = new CardTarget(target.Width, target.Height, memory));
        }

        return picture;
    }

    public uint NumberOf(Texture? texture)
    {
        if (texture == null) return Rlgl.GetTextureIdDefault();
        if (drawn.TryGetValue(texture, out var target)) return target.Texture;
        var copy = CopyOf(texture);
        copy.Update(texture);
        return copy.Number;
    }

    /// <summary>Notes a texture that is about to be shown.</summary>
    public void Want(Texture? texture)
    {
        if (texture == null || drawn.TryGetValue(texture, out _)) return;
        if (CopyOf(texture).IsOld(texture) && !wanted.Contains(texture)) wanted.Add(texture);
    }

    /// <summary>
    /// Paints the noted textures in parallel, since a screen that opens may bring dozens. A single one is left to its upload.
    /// </summary>
    public void PaintWanted()
    {
        if (wanted.Count > 1) PaintTogether(RunningGame.Current);
        wanted.Clear();
    }

    // A method of its own, because a method with a lambda allocates its captured variables on every call.
    void PaintTogether(RunningGame game) => Parallel.ForEach(wanted, texture =>
    {
        using var _ = game.EnterFromAnotherThread();
        texture.Prepare();
    });

    CardTexture CopyOf(Texture texture)
    {
        if (!copies.TryGetValue(texture, out var copy)) copies.Add(texture, copy = new CardTexture(memory, hasCard));
        return copy;
    }
}
