using System.Runtime.CompilerServices;
using Raylib_cs;

namespace Engine;

/// <summary>Finds the graphics card's copy of a texture, and makes it when it is first shown.</summary>
sealed class CardTextures(CardMemory memory, bool hasCard)
{
    readonly ConditionalWeakTable<Texture, CardTexture> copies = [];
    readonly ConditionalWeakTable<Texture, CardTarget> drawn = [];

    /// <summary>Where a camera draws the pixels of a texture.</summary>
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
        if (!copies.TryGetValue(texture, out var copy)) copies.Add(texture, copy = new CardTexture(memory, hasCard));
        copy.Update(texture);
        return copy.Number;
    }
}
