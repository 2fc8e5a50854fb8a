using KestRune.HapticFeedback;

namespace Blackjack;

/// <summary>How one moment of the game feels.</summary>
public sealed record HapticPlacementConfig(string Placement, HapticType ImpactType);
