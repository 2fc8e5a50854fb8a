namespace Blackjack;

/// <summary>Gives the shop the one who carries out its purchases.</summary>
public sealed record ShopScreenIntent(BlackjackIAPService IAPService);
