namespace KestRune.LiveOps;

/// <summary>The catalogue at hand, and whether it has just come from the server.</summary>
public readonly record struct ShopResult(Shop? Shop, bool RequestWasSuccessful);
