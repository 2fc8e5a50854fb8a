namespace Platform;

/// <summary>Why the store could not be opened. The names are sent to analytics.</summary>
public enum InitializationFailureReason
{
    PurchasingUnavailable,
    NoProductsAvailable,
    AppNotKnown,
}
