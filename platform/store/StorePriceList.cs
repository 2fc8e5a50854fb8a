using System.Globalization;
using Engine;
using Newtonsoft.Json;

namespace Platform;

/// <summary>What the store sells, and for how much in the money of the player's region.</summary>
sealed class StorePriceList
{
    const string Dollars = "USD";

    public static StorePriceList Packaged => RunningGame.Current.Resources.Asset<StorePriceList>("StorePriceList") ?? new();

    [JsonProperty("products")]
    Dictionary<string, Entry> Entries { get; set; } = [];

    /// <summary>Regions whose money is not listed pay in dollars.</summary>
    [JsonProperty("per_dollar")]
    Dictionary<string, decimal> PerDollar { get; set; } = [];

    public List<StoreProduct> Products(IEnumerable<string> ids)
    {
        var (currency, rate, format) = Money(SystemLocale.Name.Value);
        return [.. ids.Distinct().Select(id => new StoreProduct(id, Entries.TryGetValue(id, out var entry) ? Priced(entry) : null))];

        ProductMetadata Priced(Entry entry)
        {
            // As on any price tag: just below a round sum, or whole tens where there are no cents.
            var price = format.CurrencyDecimalDigits == 0 ? Math.Ceiling(entry.Usd * rate / 10) * 10 : Math.Ceiling(entry.Usd * rate) - 0.01m;
            return new(entry.Title, price.ToString("C", format), price, currency);
        }
    }

    static CultureInfo CultureOf(string locale)
    {
        try
        {
            if (CultureInfo.CreateSpecificCulture(locale) is { IsNeutralCulture: false, Name: not "" } culture) return culture;
        }
        catch (CultureNotFoundException)
        {
            RunningGame.Current.Journal.Warning($"The store knows no region for \"{locale}\" and asks for dollars.");
        }

        return CultureInfo.GetCultureInfo("en-US");
    }

    (string Currency, decimal Rate, NumberFormatInfo Format) Money(string locale)
    {
        var culture = CultureOf(locale);
        var currency = new RegionInfo(culture.Name).ISOCurrencySymbol;
        if (PerDollar.TryGetValue(currency, out var rate)) return (currency, rate, culture.NumberFormat);

        var format = (NumberFormatInfo)culture.NumberFormat.Clone();
        (format.CurrencySymbol, format.CurrencyDecimalDigits) = ("US$", 2);
        return (Dollars, 1, format);
    }

    sealed record Entry(string Title, decimal Usd);
}
