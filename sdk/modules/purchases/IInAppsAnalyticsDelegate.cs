using Platform;

namespace KestRune.IAP;

/// <summary>Reports the beginning and the end of each purchase; a game puts in its own to say more.</summary>
public interface IInAppsAnalyticsDelegate
{
    void PurchaseStarted(Product product);

    void PurchaseSuccess(Product product, string? transactionId);

    void PurchaseFailure(Product product, PurchaseFailureReason reason);
}
