using System.Globalization;
using Engine;
using KestRune.GameServer;
using Kestrune.Logging;
using Platform;

namespace KestRune.IAP;

/// <summary>How a purchase begins: the game server must agree to it before the store is asked for money.</summary>
public partial class InApps3
{
    public const string CurrentProductIdPrefsKey = "KRN_InApps2_CurrentProductId";
    public const string MakePurchaseCountPrefsKey = "KRN_InApps2_MakePurchaseCount";

    const int SecondsOfSilenceAllowed = 30;

    static readonly TimeSpan LongestWaitForServer = TimeSpan.FromSeconds(7);

    // The attempts that are with the store, by the store's product id.
    readonly Dictionary<string, object> inStore = [];

    /// <summary>The product id of the purchase that was started last, also in an earlier run.</summary>
    public int CurrentProductId
    {
        get => Game.Settings.GetInt(CurrentProductIdPrefsKey);
        protected set => Game.Settings.SetInt(CurrentProductIdPrefsKey, value);
    }

    /// <summary>Attempts since the game was installed, however they ended.</summary>
    public int MakePurchaseCount
    {
        get => Game.Settings.GetInt(MakePurchaseCountPrefsKey);
        protected set => Game.Settings.SetInt(MakePurchaseCountPrefsKey, value);
    }

    public override void MakePurchase(Product product, string? storeProductId) =>
        Attempt(product, "/payments/intent", new IntentRequest { StoreProductId = storeProductId }).Forget();

    public override void MakePurchase(Product product, string? storeProductId, string? intentJWT, string? configRef)
    {
        var request = new SignedIntentRequest { StoreProductId = storeProductId, IntentJWT = intentJWT, ConfigRef = configRef };
        Attempt(product, "/payments/signed_intent", request).Forget();
    }

    protected virtual void ReportAttempt(Product product, string? storeProductId, string count) =>
        Analytics?.SendIAPMakePurchaseEvent(product.Id, storeProductId, count);

    /// <summary>Ends an attempt whose intent the server has neither accepted nor refused.</summary>
    protected virtual void FailUnansweredPurchase() => FailPurchase(null, PurchaseFailureReason.Unknown);

    /// <summary>Hands an accepted intent over to the store.</summary>
    protected async Task MakePurchase(string? storeProductId)
    {
        if (!IsAvailable || storeProductId == null)
        {
            Log.Info($"[RORIDU][IAP] Purchase of \"{storeProductId}\" failed: the store is not initialized yet");
            await RevokeAndFail(storeProductId, null, PurchaseFailureReason.PurchasingUnavailable);
            return;
        }

        var attempt = new object();
        if (!inStore.TryAdd(storeProductId, attempt))
        {
            await RevokeAndFail(storeProductId, null, PurchaseFailureReason.ExistingPurchasePending);
            return;
        }

        Safely(() => storeController!.InitiatePurchase(storeProductId));
        for (var silence = 0; silence < SecondsOfSilenceAllowed; silence = storeController!.IsAskingPlayer ? 0 : silence + 1)
        {
            await Game.Clock.Delay(TimeSpan.FromSeconds(1));
            if (inStore.GetValueOrDefault(storeProductId) != attempt) return;
        }

        // Should the store take the money after all, that is handed over like a purchase of an earlier run.
        inStore.Remove(storeProductId);
        await RevokeAndFail(storeProductId, null, PurchaseFailureReason.Unknown);
    }

    /// <summary>Lets the server accept another intent. What it answers changes nothing.</summary>
    protected static Task RevokeIntent(long productId, string? storeProductId) =>
        GameServerClient.LoggedCall<IntentRequest, GameServerEmptyResponse>(
            "/payments/revoke", new IntentRequest { ProductId = productId, StoreProductId = storeProductId });

    protected void FailPurchase(StoreProduct? storeProduct, PurchaseFailureReason reason)
    {
        Log.Info($"[RORIDU][IAP] Purchase failed. Reason: {reason}");
        FailedPurchase?.SafeInvoke(storeProduct, reason);
        Safely(() => AnalyticsDelegate.PurchaseFailure(CurrentProduct(storeProduct), reason));
    }

    protected Product CurrentProduct(StoreProduct? storeProduct) =>
        new() { Id = CurrentProductId.ToString(CultureInfo.InvariantCulture), StoreId = storeProduct?.Id, Type = Product.TypePurchase };

    async Task Attempt<TRequest>(Product product, string endpoint, TRequest request)
        where TRequest : IntentRequest
    {
        var storeProductId = request.StoreProductId;
        var count = (++MakePurchaseCount).ToString(CultureInfo.InvariantCulture);
        Log.Info($"[RORIDU][IAP] Starting purchase {count} for product \"{product.Id}\" with store id \"{storeProductId}\"");
        Safely(() => ReportAttempt(product, storeProductId, count));
        var numbered = int.TryParse(product.Id, NumberStyles.Integer, CultureInfo.InvariantCulture, out var productId);
        request.ProductId = CurrentProductId = productId;
        Safely(() => AnalyticsDelegate.PurchaseStarted(product));
        if (!numbered)
        {
            FailPurchase(null, PurchaseFailureReason.ProductUnavailable);
            return;
        }

        switch (await ServerIsReady() ? await TryCall<TRequest, GameServerEmptyResponse>(endpoint, request) : new())
        {
            case { HttpStatusCode: 200 }:
                await MakePurchase(storeProductId);
                break;
            case { HttpStatusCode: 422, ErrorData.ErrorCode: ErrorCodes.DuplicateIntent }:
                Log.Info("[RORIDU][IAP] Attempting to revoke current intent to fix \"Duplicate intent\" error");
                await RevokeAndFail(storeProductId, null, PurchaseFailureReason.Unknown);
                break;
            case { HttpStatusCode: 0, ErrorData: null }:
                FailUnansweredPurchase();
                break;
            default:
                FailPurchase(null, PurchaseFailureReason.Unknown);
                break;
        }
    }

    /// <summary>Every call waits for the init call. After a longer wait, the store would open over whatever the player does by then.</summary>
    static async Task<bool> ServerIsReady()
    {
        var server = SDKCore.GameServer;
        server.ForceRetryInit();
        var limit = Game.Clock.Delay(LongestWaitForServer);
        while (!server.InitCallTask.IsCompleted && !limit.IsCompleted) await Waits.FirstOf(server.InitCallTask, limit);
        return server.InitCallTask.IsCompleted;
    }

    /// <summary>Null when the call itself throws, so that the attempt still gets its end.</summary>
    static async Task<Network.ResponseMessage<TSuccess, GameServerErrorResponse>?> TryCall<TRequest, TSuccess>(string endpoint, TRequest request)
        where TRequest : GameServerRequest
    {
        try
        {
            return await GameServerClient.LoggedCall<TRequest, TSuccess>(endpoint, request);
        }
        catch (Exception error)
        {
            Game.Journal.Exception(error);
            return null;
        }
    }

    async Task RevokeAndFail(string? storeProductId, StoreProduct? storeProduct, PurchaseFailureReason reason)
    {
        await Waits.FirstOf(RevokeIntent(CurrentProductId, storeProductId), Game.Clock.Delay(LongestWaitForServer));
        FailPurchase(storeProduct, reason);
    }
}
