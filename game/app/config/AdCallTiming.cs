namespace Blackjack;

/// <summary>When the table asks for an interstitial.</summary>
public enum AdCallTiming
{
    FirstDecisionPoint = 0,
    BeforeHand = 1,
}
