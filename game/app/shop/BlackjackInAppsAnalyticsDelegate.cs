using KestRune.IAP;
using Platform;

namespace Blackjack;

/// <summary>Reports purchases together with the player's level and balance.</summary>
/// <param name="withPlayer">Runs a step as soon as there is a player to report on.</param>
public sealed class BlackjackInAppsAnalyticsDelegate(Action<Action> withPlayer) : IInAppsAnalyticsDelegate
{
    public void PurchaseStarted(Product product) => Report("Store_Product_Purchase_Started", product, []);

    public void PurchaseSuccess(Product product, string? transactionId) =>
        Report("Store_Product_Purchase_Success", product, new() { ["transaction_id"] = transactionId });

    public void PurchaseFailure(Product product, PurchaseFailureReason reason) =>
        Report("Store_Product_Purchase_Failure", product, new() { ["reason"] = reason.ToString() });

    void Report(string name, Product product, Dictionary<string, object?> payload) =>
        withPlayer(() => BlackjackAnalytics.LogStoreEvent(name, product.Id, BlackjackIAPService.ScreenName, payload));
}
