namespace KestRune.LiveOps;

/// <summary>The offer that breaks a piggy bank.</summary>
public sealed class PiggyOfferContainerLayoutValue : ShopItem;
