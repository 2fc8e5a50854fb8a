/*
 * Passes the steps of a purchase to Send as records, from setting up the store to success or
 * failure. No method checks that an earlier step was reported, so the order is up to the caller.
 */
namespace Kestrune.Analytics;

/// <content>The events of purchases.</content>
public partial interface IAnalytics
{
    void SendIAPInitFailedEvent(string? error, string? message) => Send(new IAPInitFailedEvent(error, message));

    void SendIAPInitSuccessEvent() => Send(new IAPInitSuccessEvent());

    /// <summary>
    /// The count is text here, so a number has to be formatted by the caller.
    /// </summary>
    void SendIAPMakePurchaseEvent(string? krnProductId, string? storeProductId, string? count) =>
        Send(new IAPMakePurchaseEvent(krnProductId, storeProductId, count));

    void SendIAPProcessPurchaseEvent(string? storeProductId, string? transactionId) =>
        Send(new IAPProcessPurchaseEvent(storeProductId, transactionId));

    void SendIAPPurchaseFailedEvent(string? storeProductId, string? reason) =>
        Send(new IAPPurchaseFailedEvent(storeProductId, reason));

    void SendStoreProductPurchaseFailureEvent(string? argumentValue, string? gameType, string? reason) =>
        Send(new StoreProductPurchaseFailureEvent(argumentValue, gameType, reason));

    void SendStoreProductPurchaseStartedEvent(string? argumentValue, string? gameType) =>
        Send(new StoreProductPurchaseStartedEvent(argumentValue, gameType));

    /// <summary>
    /// The third argument is the transaction id, where the failure event has its reason; both are
    /// strings, so the compiler will not notice a mix-up.
    /// </summary>
    void SendStoreProductPurchaseSuccessEvent(string? argumentValue, string? gameType, string? transactionId) =>
        Send(new StoreProductPurchaseSuccessEvent(argumentValue, gameType, transactionId));
}
