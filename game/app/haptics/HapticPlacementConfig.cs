using KestRune.HapticFeedback;

namespace Blackjack;

/// <summary>How one moment of the game feels.</summary>
public sealed record HapticPlacementConfig(string Placement, HapticType ImpactType)
{
    /// <summary>Testers try out others.</summary>
    public HapticType ImpactType { get; set; } = ImpactType;
}
