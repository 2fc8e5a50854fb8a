/*
 * Decides on interstitials by asking the default rules first and then the model, whose answer wins
 * when there is one. Init prepares the rules, starts loading the saved bundle and follows the
 * remote configuration, which sets or clears the bundle's address. ShouldShow runs the rules,
 * calls RunMLAdCheck and sends one decision event with both results. RunMLAdCheck turns a missing
 * model or an exception into an empty answer, so that the rules decide; Ask does the actual
 * inference and sends its details.
 */
using Engine;
using Kestrune.Logging;
using static Kestrune.Ads.ModelInference;

namespace Kestrune.Ads;

/// <summary>
/// Lets a model on the device decide whether an interstitial is shown; it can overrule the rules both ways. The rules always run first, and
/// decide when no model is configured or it gives no answer.
/// </summary>
public sealed class MLAdCheckInterstitialController(
    AdManager adManager, AnalyticsHelper analyticsHelper, IInterstitialController defaultController)
    : IInterstitialController
{
    /// <summary>
    /// The comparison is strict: a value equal to this one does not show the ad.
    /// </summary>
    const float ShowAbove = 0.99f;
    const string Faulty = "Faulty";

    readonly MLAdCheckConfigLoader configLoader = new(adManager, "ad_timing", "KRN_AdManager_ML_AdCheck_Config_Url");
    readonly ILogger logger = Log.Logger;

    int Count => adManager.Stats.Runtime.InterstitialOpportunityCount;

    public void Init()
    {
        defaultController.Init();
        configLoader.Init();
        adManager.Proxy.RemoteConfig.Updated += RemoteConfigUpdated;
        // Called once by hand for the configuration that is already there, since the event only
        // tells of updates. It follows configLoader.Init, so the saved bundle starts loading first
        // and a new address can replace it.
        RemoteConfigUpdated();
    }

    public bool PlacementEnabled(InterstitialPlacement placement) => defaultController.PlacementEnabled(placement);

    public bool ShouldShow(AdOpportunity adOpportunity)
    {
        // Needed even when the model answers, because the event records both results side by side.
        var rules = defaultController.ShouldShow(adOpportunity);
        var (ran, model) = RunMLAdCheck(adOpportunity);
        // Without a configuration the source is "gs" and the model result null. A model that was
        // wanted but gave no answer has source "gs" and result "Faulty". An answer has source "ml"
        // and result "True" or "False".
        Send(AnalyticEvents.AdCallDecisionInterstitial, adOpportunity,
            ("decision_source", model.HasValue ? "ml" : "gs"),
            ("ad_check_show_ad", rules),
            ("ad_check_ml_ml_result", ran ? model?.ToString() ?? Faulty : null),
            ("show_ad_decision", model ?? rules),
            ("count", Count));
        return model ?? rules;
    }

    (bool Ran, bool? Result) RunMLAdCheck(AdOpportunity opportunity)
    {
        // Checked before the loader, because a bundle stays loaded after its configuration is gone
        // and must not be asked any more. Ran is false only here.
        if (adManager.Config?.MLAdCheckRemoteConfig == null)
        {
            logger.Info?.Log($"{Prefix} ML ad check config is disabled");
            return (false, null);
        }

        if (configLoader.ModelInference is not { } inference)
        {
            logger.Warning?.Log($"{Prefix} Model is not downloaded");
            LogFailed(opportunity, "Model is not downloaded");
            return (true, null);
        }

        // Declared outside the try, so that the error event can send the features gathered before
        // the exception.
        var clientFeatures = new Dictionary<string, object?>();
        try
        {
            return (true, Ask(inference, opportunity, clientFeatures));
        }
        catch (Exception error)
        {
            logger.Warning?.Log($"{Prefix} Exception during inference: {error.Message}");
            RunningGame.Current.Journal.Exception(error);
            Send(AnalyticEvents.AdCheckML, opportunity,
                ("client_features", clientFeatures), ("ml_bundle_id", configLoader.BundleId), ("ml_result", Faulty),
                ("error", error.Message), ("count", Count));
            return (true, null);
        }
    }

    bool Ask(ModelInference inference, AdOpportunity opportunity, Dictionary<string, object?> clientFeatures)
    {
        // The exception is caught in RunMLAdCheck, which leaves the decision to the rules.
        var unit = opportunity.AdUnit ?? throw new InvalidOperationException("The opportunity has no ad unit");
        SetClientFeatures(clientFeatures, unit, opportunity.Placement);
        // InputData has to be set before FillInputs, and the inputs filled before the worker runs.
        inference.InputData = configLoader.InputsWith(clientFeatures);
        logger.Info?.Log($"{Prefix} Starting inference");
        inference.FillInputs();
        var timer = WorkTimer.Start();
        // Runs synchronously, because ShouldShow must return its answer directly. The time
        // measured leaves out the filling of the inputs.
        inference.Worker.Run();
        var result = ReadAnswer(inference.Worker.Outputs.FirstOrDefault());
        var milliseconds = timer.Elapsed.TotalMilliseconds;
        logger.Info?.Log($"{Prefix} Total inference time {milliseconds} ms");
        Send(AnalyticEvents.AdCheckML, opportunity,
            ("prediction", inference.OutputsForAnalytics()),
            ("client_features", clientFeatures),
            ("ml_bundle_id", configLoader.BundleId),
            ("model_latency", milliseconds),
            ("ml_result", result.ToString()),
            ("count", Count),
            ("ad_unit_loaded", unit.IsLoaded));
        return result;
    }

    /// <summary>
    /// Reads only the first value of the first output: 0.995 as a float shows the ad and 0.5 does
    /// not, and among integers only 1 shows it. No output, or one of another type, means show. An
    /// empty array throws, and the rules decide.
    /// </summary>
    bool ReadAnswer(Array? output)
    {
        switch (output)
        {
            case float[] values:
                logger.Info?.Log($"{Prefix} Inference float result: {values[0] > ShowAbove} {values[0]}");
                return values[0] > ShowAbove;
            case int[] values:
                logger.Info?.Log($"{Prefix} Inference int result: {values[0] == 1}");
                return values[0] == 1;
            default:
                return true;
        }
    }

    void SetClientFeatures(Dictionary<string, object?> features, IAdUnit unit, string placementId)
    {
        features["mediation"] = unit.Mediation;
        features["placement"] = placementId;
        features["total_placements_available"] = adManager.Config?.Placements?.Count ?? 0;
        features["has_cached_ad"] = unit.IsLoaded ? 1 : 0;
        // AdInfo is read only for a loaded unit; otherwise network and cpm are null, which tells
        // them apart from a real value of zero.
        features["network"] = unit.IsLoaded ? unit.AdInfo.NetworkName : null;
        // Revenue times 1000, so 0.004 becomes 4.
        features["cpm"] = unit.IsLoaded ? unit.AdInfo.Revenue * 1000 : null;
        MLFeaturesHelper.SetSharedFeatures(adManager, features);
    }

    void LogFailed(AdOpportunity opportunity, string error) =>
        Send(AnalyticEvents.AdCheckML, opportunity, ("ml_bundle_id", configLoader.BundleId), ("count", Count),
            ("ml_result", Faulty), ("error", error));

    /// <summary>
    /// The facts are written last, so one with the same key would replace a common field.
    /// </summary>
    void Send(string eventName, AdOpportunity opportunity, params ReadOnlySpan<(string Key, object? Value)> facts)
    {
        var payload = new Dictionary<string, object?>
        {
            ["funnel_id"] = opportunity.AdUnit?.FunnelId,
            ["ad_opportunity_id"] = opportunity.Id,
            ["placement_id"] = opportunity.Placement,
        };
        foreach (var (key, value) in facts) payload[key] = value;
        analyticsHelper.LogEvent(eventName, payload);
    }

    void RemoteConfigUpdated()
    {
        // Clearing affects only the next start; in this one the check in RunMLAdCheck keeps the
        // loaded model from being asked.
        if (adManager.Config?.MLAdCheckRemoteConfig is { } config) configLoader.UpdateUrl(config.Url);
        else configLoader.ClearUrl();
    }
}
