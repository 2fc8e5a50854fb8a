using Engine;

namespace Blackjack;

/// <summary>One of the chips that fly from a quest's row to the balance.</summary>
public readonly record struct FlyingChip(FlatTransform RectTransform, Graphic Image);
