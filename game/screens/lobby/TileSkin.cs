using Engine;

namespace Blackjack.Lobby;

/// <summary>The picture that belongs to a table.</summary>
public sealed record TileSkin(string TableId, ControlLook PreviewSprite);
