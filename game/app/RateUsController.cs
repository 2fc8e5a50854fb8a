using Engine;

namespace Blackjack;

/// <summary>Would ask for a review after a won round. It never does yet.</summary>
public sealed class RateUsController : Component
{
    public event Action? Shown;

    public static bool CanShowPrompt(int gameCount, bool gameWon) => false;

    public void Show() => Shown?.Invoke();
}
