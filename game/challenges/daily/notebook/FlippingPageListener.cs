using Engine;

namespace Blackjack.DailyChallenges;

/// <summary>Receives the animation's event that a leaf starts to turn.</summary>
public sealed class FlippingPageListener : Component
{
    /// <summary>Whatever is written now appears on the pages that the leaf uncovers.</summary>
    public event Action? PageFlipping;

    public void OnFlipPage() => PageFlipping?.Invoke();
}
