/*
 * Finds the text for a price in order: the store's metadata, else the amount in game currency,
 * else the word for free. The store's own text is kept if the fonts have all its characters, and
 * is otherwise rebuilt from the number and the currency code.
 */
using System.Globalization;
using Engine;
using KestRune;
using KestRune.IAP;
using KestRune.LiveOps;
using Kestrune.Logging;
using Kestrune.Platform.Extra;
using Platform;

namespace Blackjack;

/// <summary>A price as the store writes it, or in a plainer form when the game's fonts lack its signs.</summary>
public static class PriceText
{
    /// <summary>
    /// A null price is allowed: the store is asked with a null id, and if it knows nothing the
    /// result is the word for free.
    /// </summary>
    public static string Of(ShopItemPrice? price)
    {
        var product = new Product { Type = Product.TypePurchase, StoreId = price?.StoreProductId };
        if (SDK.InApps.GetProductMetadata(product) is { } metadata) return Of(metadata);
        return price is { GameCurrency: > 0 } ? TextExtensions.GetDelimiterFormattedNumber(price.GameCurrency) : Localization.Text.ShopFree;
    }

    public static string Of(ProductMetadata metadata)
    {
        var missing = RunningGame.Current.Style.Fonts.Missing(metadata.LocalizedPriceString);
        if (missing.Count == 0) return metadata.LocalizedPriceString;

        // The plain form of 4.99 is "$4.99" for USD and "CHF 4.99" for CHF. The invariant culture
        // keeps the decimal point whatever the player's language.
        var number = metadata.LocalizedPrice.ToString(CultureInfo.InvariantCulture);
        var text = metadata.IsoCurrencyCode switch
        {
            "USD" => $"${number}",
            "GBP" => $"£{number}",
            "EUR" => $"€{number}",
            "JPY" => $"¥{number}",
            var code => $"{code} {number}",
        };
        Log.Info($"[BJ-SYSTEM] Missing characters {string.Join(',', missing)} in string {text}");
        return text;
    }
}
