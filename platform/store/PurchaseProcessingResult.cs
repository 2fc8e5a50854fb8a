namespace Platform;

/// <summary>Whether the game is done with a purchase, or will confirm it later.</summary>
public enum PurchaseProcessingResult
{
    Complete,
    Pending,
}
