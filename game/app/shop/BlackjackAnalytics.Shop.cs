/*
 * Logs shop events, each with the player's balance, level and shop configuration, through one
 * shared method.
 */
using KestRune.IAP;

namespace Blackjack;

/// <summary>The events of the shop.</summary>
public sealed partial class BlackjackAnalytics
{
    public void LogStoreOpen(CatalogResponse catalog)
    {
        // Products without an id drop out: a at position 2, b at 1 and one with null give "b,a".
        var ids = catalog.Products.OrderBy(product => product.Position).Select(product => product.Id).OfType<string>();
        LogStoreEvent("Store_Open", string.Join(',', ids), GameScreen, []);
    }

    /// <summary>Adds where the player stands, and which catalogue they were shown.</summary>
    internal static void LogStoreEvent(string name, string? productId, string screenName, Dictionary<string, object?> payload)
    {
        // Writes into the caller's dictionary and replaces entries with these keys, so pass a
        // fresh one.
        payload["balance"] = Balance;
        payload["level"] = Text(PlayerProfile.Level);
        payload["config_ref"] = BlackjackApplication.Instance.LiveOps.Shop?.ConfigRef;
        Analytics.LogEvent(name, "product_id", productId, null, screenName, payload);
    }
}
