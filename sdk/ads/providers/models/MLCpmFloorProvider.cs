/*
 * Gets the floor for an ad unit's next request from a model and falls back to another provider
 * when there is no answer. GetCpmFloor creates the event payload, and AskModel and Run fill it as
 * they go, so whatever was gathered is sent even after an exception. AskModel collects the
 * features and returns null when no model is loaded or only data is wanted; Run does the
 * inference. The fallback receives the resets, loads and failures all along, and supplies the
 * analytics payload.
 */
using System.Globalization;
using Engine;
using Kestrune.Logging;

namespace Kestrune.Ads;

/// <summary>
/// Lets a model on the device choose the floor of an ad unit's next request; without its answer the waterfall does. Features and
/// outcome go into one event, from which the next model is trained.
/// </summary>
public sealed class MLCpmFloorProvider : CpmFloorProvider
{
    const string Prefix = "[RORIDU][Ads][MLCpmFloorProvider]";

    readonly AdManager adManager;
    readonly MLAdCheckConfigLoader configLoader;
    readonly ILogger logger = Log.Logger;
    CpmML? mlConfig;

    public MLCpmFloorProvider(AdManager adManager, IAdUnit adUnit, CpmFloorProvider fallback)
        : base(adUnit)
    {
        (this.adManager, Fallback) = (adManager, fallback);
        // Slot and unit are part of the settings key, so every ad unit keeps its own saved bundle.
        configLoader = new MLAdCheckConfigLoader(adManager, "cpm_floor", $"KRN_AdManager_ML_CpmFloor_{adUnit.AdSlotId}_{adUnit.AdUnitId}");
        // Starts loading the saved bundle at once, before SetMLConfig brings the current address.
        configLoader.Init();
    }

    /// <summary>The waterfall. It gets every load and failure, so that it is up to date whenever it is needed.</summary>
    public CpmFloorProvider Fallback { get; set; }

    public override Dictionary<string, object?> AnalyticsPayload => Fallback.AnalyticsPayload;

    /// <summary>
    /// Built anew at each use from the lifetime statistics, so it holds no state of its own.
    /// </summary>
    RequestHistoryFeatures History => new(adManager.Stats.Lifetime.MLCpm, AdUnit.AdUnitId);

    public void SetMLConfig(CpmML ml)
    {
        mlConfig = ml;
        configLoader.UpdateUrl(ml.Url);
    }

    public override void OnReset() => Fallback.OnReset();

    public override void OnLoaded() => Fallback.OnLoaded();

    public override void OnFailedToLoad() => Fallback.OnFailedToLoad();

    public override async Task<float> GetCpmFloor()
    {
        // Passed on before the model is asked, so the fallback works from the current base floor
        // if it is needed.
        Fallback.BaseCpmFloor = BaseCpmFloor;
        var payload = new Dictionary<string, object?>
        {
            ["adunit"] = AdUnit.AdUnitId,
            ["adunit_tag"] = AdUnit.Tag,
            ["mediation"] = AdUnit.Mediation,
            ["ad_slot_id"] = AdUnit.AdSlotId,
            ["funnel_id"] = AdUnit.FunnelId,
            ["request_slot_id"] = AdUnit.RequestSlotId?.Get(),
        };
        // Null means no answer. Every other value counts as one, so a model's 0 is returned and
        // does not lead to the fallback.
        float? floor = null;
        try
        {
            floor = await AskModel(payload);
        }
        catch (Exception error)
        {
            logger.Warning?.Log($"{Prefix} Exception during inference: {error.Message}");
            RunningGame.Current.Journal.Exception(error);
            (payload["error"], payload["cpm_floor"]) = (error.Message, "Faulty");
        }

        // Sent before the fallback is asked, so cpm_floor in the event is the model's value or
        // "Faulty", and the waterfall's floor is not in it.
        var eventName = IsInterstitial(AdUnit) ? AnalyticEvents.AdRequestMLCpmFloorInterstitial : AnalyticEvents.AdRequestMLCpmFloorRewarded;
        adManager.AnalyticsHelper.LogEvent(eventName, payload);
        return floor ?? await Fallback.GetCpmFloor();
    }

    public void SetClientFeatures(Dictionary<string, object?> inputData, IAdUnit adUnit)
    {
        var interstitial = IsInterstitial(adUnit);
        var (session, day) = (adManager.Stats.Session, adManager.Stats.Day);
        var candidates = interstitial ? adManager.SelectInterstitialAdUnit() : adManager.SelectRewardedVideoAdUnit();
        // Keeps only loaded units of the same ad type. A selection of null counts as an empty
        // cache.
        var cached = candidates?.Where(unit => unit.IsLoaded && IsInterstitial(unit) == interstitial).ToArray() ?? [];
        inputData["mediation"] = adUnit.Mediation;
        inputData["ad_type"] = interstitial ? 0 : 1;
        // The slot with this name is left out of the interstitial count; rewarded slots all count.
        inputData["active_ad_slots"] = interstitial
            ? adManager.InterstitialAdSlotLoaders.Count(loader => loader.Name != "kestrune_interstitial")
            : adManager.RewardedVideoAdSlotLoaders.Count;
        // Comes from the first cached unit, so it depends on the order of the selection. Revenue
        // 0.002 gives 2, and an empty cache gives null, not 0.
        inputData["max_cpm_in_cache"] = cached.FirstOrDefault()?.AdInfo.Revenue * 1000;
        inputData["total_ads_in_cache"] = cached.Length;
        inputData["total_ad_requests_session"] = session.MLCpmRequestCount;
        inputData["total_ad_requests_success_session"] = session.MLCpmRequestSuccessCount;
        inputData["total_ad_requests_daily"] = day.MLCpmRequestCount;
        inputData["total_ad_requests_success_daily"] = day.MLCpmRequestSuccessCount;
        MLFeaturesHelper.SetCpms(inputData, "interstitial_request_success_cpm", "session", session.MLCpmInterstitialRevenues);
        MLFeaturesHelper.SetCpms(inputData, "rewarded_request_success_cpm", "session", session.MLCpmRewardedVideoRevenues);
        MLFeaturesHelper.SetCpms(inputData, "interstitial_request_success_cpm", "daily", day.MLCpmInterstitialRevenues);
        MLFeaturesHelper.SetCpms(inputData, "rewarded_request_success_cpm", "daily", day.MLCpmRewardedVideoRevenues);
        MLFeaturesHelper.SetSharedFeatures(adManager, inputData);
        History.SetStatistics(inputData, adManager.Proxy.AppInfo.SessionCount);
    }

    static bool IsInterstitial(IAdUnit unit) => unit.AnalyticsType == "interstitial";

    /// <summary>Null when the model is not to be asked; the payload says why.</summary>
    async Task<float?> AskModel(Dictionary<string, object?> payload)
    {
        // Also the case while the first bundle is still downloading; the request does not wait for
        // it.
        if (configLoader.ModelInference is not { } inference)
        {
            (payload["cpm_floor"], payload["error"]) = ("Faulty", "Model is not downloaded");
            logger.Info?.Log($"{Prefix} Model is not downloaded");
            return null;
        }

        var clientFeatures = new Dictionary<string, object?>();
        SetClientFeatures(clientFeatures, AdUnit);
        // The payload holds this same dictionary, so the history arrays added to it below reach
        // the event as well.
        payload["client_features"] = clientFeatures;
        // Has to come before the arrays are added. InputsWith makes a copy, so the analytics form
        // of the history stays out of the model's inputs, which get their own form two lines
        // below.
        inference.InputData = configLoader.InputsWith(clientFeatures);
        History.FillArrayDataForAnalytics(clientFeatures);
        History.FillArrayDataForInference(inference.InputData);
        payload["ml_bundle_id"] = configLoader.BundleId;
        // In data collection mode the features are still sent, but the model is not run and the
        // null makes the fallback choose the floor.
        if (mlConfig?.DataCollectionMode != true) return await Run(inference, payload);

        payload["data_collection_mode"] = true;
        logger.Info?.Log($"{Prefix} Data collection mode enabled");
        return null;
    }

    async Task<float> Run(ModelInference inference, Dictionary<string, object?> payload)
    {
        logger.Info?.Log($"{Prefix} Starting inference");
        // Reads the InputData set in AskModel, so it must come after that and before the worker
        // runs.
        inference.FillInputs();
        var timer = WorkTimer.Start();
        // Awaited in the background, as the floor is fetched asynchronously anyway. The time
        // measured leaves out the filling of the inputs.
        await inference.Worker.RunInBackground();
        // The first output must be a float array; no output at all fails here as well. GetCpmFloor
        // catches the exception, marks the event as "Faulty" and asks the fallback.
        if (inference.Worker.Outputs is not [float[] output, ..]) throw new InvalidDataException("Output tensor has non-float type");

        var (floor, milliseconds) = (output[0], timer.Elapsed.TotalMilliseconds);
        logger.Info?.Log($"{Prefix} Inference float result: {floor}");
        logger.Info?.Log($"{Prefix} Total inference time {milliseconds} ms");
        payload["model_latency"] = milliseconds;
        payload["prediction"] = inference.OutputsForAnalytics();
        // Written as text in the invariant culture, 1.5 as "1.5", since the same field holds the
        // word "Faulty" when there is no answer.
        payload["cpm_floor"] = floor.ToString(CultureInfo.InvariantCulture);
        return floor;
    }
}
