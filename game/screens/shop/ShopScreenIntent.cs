namespace Blackjack;

/// <summary>Gives the shop the service that carries out its purchases.</summary>
public sealed record ShopScreenIntent(BlackjackIAPService IAPService);
