using KestRune.HapticFeedback;

namespace Blackjack;

/// <summary>How one moment of the game feels.</summary>
public sealed record HapticPlacementConfig(string Placement, HapticType ImpactType)
{
    /// <summary>Settable, so that testers can try other types.</summary>
    public HapticType ImpactType { get; set; } = ImpactType;
}
