namespace Platform;

/// <summary>A product as the store knows it; one that it does not sell has no metadata.</summary>
public sealed record StoreProduct(string Id, ProductMetadata? Metadata)
{
    public bool AvailableToPurchase => Metadata != null;

    /// <summary>Names the purchase, once there is one.</summary>
    public string? TransactionId { get; init; }
}
