/*
 * Reports to whichever analytics module is registered at that moment, since the property looks it
 * up for each event; without one, nothing is sent. InApps3 calls these methods through Safely, at
 * the start and the end of an attempt.
 */
using Kestrune.Analytics;
using Platform;

namespace KestRune.IAP;

/// <summary>Reports purchases to the analytics module.</summary>
public sealed class InAppsAnalyticsDelegate : IInAppsAnalyticsDelegate
{
    static IAnalytics? Analytics => SDKCore.GetModule<IAnalytics>();

    public void PurchaseStarted(Product product) => Analytics?.SendStoreProductPurchaseStartedEvent(product.Id, gameType: null);

    public void PurchaseSuccess(Product product, string? transactionId) =>
        Analytics?.SendStoreProductPurchaseSuccessEvent(product.Id, gameType: null, transactionId);

    public void PurchaseFailure(Product product, PurchaseFailureReason reason) =>
        Analytics?.SendStoreProductPurchaseFailureEvent(product.Id, gameType: null, reason.ToString());
}
