namespace Platform;

/// <summary>Why the store stays shut. Analytics knows these by their names.</summary>
public enum InitializationFailureReason
{
    PurchasingUnavailable,
    NoProductsAvailable,
    AppNotKnown,
}
