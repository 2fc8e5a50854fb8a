namespace KestRune.LiveOps;

/// <summary>What the store asks for a product, in the player's money.</summary>
public sealed record LiveOpsStoreProductMetadata(string LocalizedPriceString, decimal LocalizedPrice, string IsoCurrencyCode);
