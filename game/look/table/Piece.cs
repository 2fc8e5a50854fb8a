using Engine;

namespace Blackjack.Look;

/// <summary>One surface of a thing. All pieces of a thing share its origin, so they can be the parts of one renderer.</summary>
public readonly record struct Piece(Mesh Mesh, Material Material);
