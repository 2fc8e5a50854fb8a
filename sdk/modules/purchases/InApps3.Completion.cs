using Engine;
using KestRune.Analytics;
using KestRune.GameServer;
using KestRune.Rewards;
using Kestrune.Logging;
using Platform;

namespace KestRune.IAP;

/// <summary>
/// How a purchase ends. The store keeps it open until it is confirmed here, and the server grants its rewards only once, so a
/// game that is killed on the way finishes it at its next start.
/// </summary>
public partial class InApps3
{
    const int TriesToVerify = 3;

    static readonly TimeSpan BetweenTries = TimeSpan.FromSeconds(2);

    // Each opening of the store hands over all that is open, also what is being completed just now.
    readonly HashSet<string?> completing = [];

    public virtual PurchaseProcessingResult ProcessPurchase(StoreProduct product)
    {
        if (!completing.Add(product.TransactionId)) return PurchaseProcessingResult.Pending;
        IsTransactionInProgress = true;
        Safely(() => Analytics?.SendIAPProcessPurchaseEvent(product.Id, product.TransactionId));
        Log.Info($"[RORIDU][IAP] ProcessPurchase(\"{product.Id}\", \"{product.TransactionId}\")");
        Complete(product, awaited: inStore.Remove(product.Id)).Forget();
        return PurchaseProcessingResult.Pending;
    }

    public virtual void OnPurchaseFailed(StoreProduct product, PurchaseFailureReason reason)
    {
        Safely(() => Analytics?.SendIAPPurchaseFailedEvent(product.Id, reason.ToString()));
        Log.Info($"[RORIDU][IAP] OnPurchaseFailed(\"{product.Id}\", {reason})");

        // An attempt that timed out has already been ended.
        if (inStore.Remove(product.Id)) RevokeAndFail(product.Id, product, reason).Forget();
    }

    /// <param name="awaited">True when a caller waits for this attempt; false for a purchase that is left over from an earlier one.</param>
    async Task Complete(StoreProduct product, bool awaited)
    {
        try
        {
            var answer = await Verify(product);
            if (answer is { IsSuccessful: true, Data.Rewards: { } rewards })
            {
                await ProcessSuccessfulPurchase(product, rewards, answer.Data.Sandbox);
            }
            else if (answer?.ErrorData?.ErrorCode == ErrorCodes.NoIntent)
            {
                storeController!.RefundPendingPurchase(product);
                if (awaited) FailPurchase(product, PurchaseFailureReason.SignatureInvalid);
            }
            else if (awaited)
            {
                FailPurchase(product, PurchaseFailureReason.ExistingPurchasePending);
            }
        }
        finally
        {
            completing.Remove(product.TransactionId);
            IsTransactionInProgress = completing.Count > 0;
        }
    }

    static async Task<Network.ResponseMessage<VerifyResponse, GameServerErrorResponse>?> Verify(StoreProduct product)
    {
        for (var tries = 1; ; tries++)
        {
            var request = new VerifyRequest { StoreProductId = product.Id, TransactionId = product.TransactionId };
            var answer = await TryCall<VerifyRequest, VerifyResponse>("/payments/verify", request);
            if (tries == TriesToVerify || answer is { IsSuccessful: true } or { ErrorData: not null }) return answer;
            await Game.Clock.Delay(BetweenTries);
        }
    }

    async Task ProcessSuccessfulPurchase(StoreProduct storeProduct, List<UserReward> userRewards, bool sandbox)
    {
        foreach (var reward in userRewards)
        {
            reward.TransactionId = storeProduct.TransactionId;
            Safely(() => SDKCore.Rewards.AddReward(reward));
        }

        RaiseSuccessfulPurchase(storeProduct);
        var product = CurrentProduct(storeProduct);
        Safely(() => AnalyticsDelegate.PurchaseSuccess(product, storeProduct.TransactionId));
        if (GetProductMetadata(product) is { } price)
        {
            Safely(() => SDKCore.RevenueTracker.TrackIapRevenue(new IapRevenueData
            {
                Revenue = price.LocalizedPrice,
                CurrencyCode = price.IsoCurrencyCode,
                TransactionId = storeProduct.TransactionId,
                Sandbox = sandbox,
            }));
        }

        // The store forgets the purchase, so the disk must know of it first.
        while (!Game.SaveNow()) await Game.Clock.Delay(BetweenTries);
        storeController!.ConfirmPendingPurchase(storeProduct);
    }
}
