namespace Platform;

/// <summary>A purchase that the game has not confirmed. It is handed over at each opening of the store once it is paid.</summary>
public sealed record OpenPurchase(string ProductId, string TransactionId, bool Paid);
