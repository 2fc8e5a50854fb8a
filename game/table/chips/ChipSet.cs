using Engine;

namespace Blackjack;

/// <summary>One design of chips, in tiers of five: the templates that values are put on.</summary>
public sealed record ChipSet(string Name, IReadOnlyList<SceneObject> DynamicChips);
