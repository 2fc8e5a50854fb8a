using Engine;

namespace Blackjack;

/// <summary>A design of card backs.</summary>
public sealed record CardBackSkin(Texture Texture, Texture PreviewSprite);
