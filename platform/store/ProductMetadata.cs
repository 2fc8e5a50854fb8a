namespace Platform;

/// <summary>What the store calls a product, and what it asks for it in the player's money.</summary>
public sealed record ProductMetadata(string Title, string LocalizedPriceString, decimal LocalizedPrice, string IsoCurrencyCode);
