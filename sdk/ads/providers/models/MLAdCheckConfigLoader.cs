/*
 * Loads a model bundle in a chain: the configuration names the manifest, the manifest names the
 * model file, and the model is built from both files. Init starts from the saved address and
 * UpdateUrl from a given one; both run DownloadConfig without waiting for it. The downloading
 * field serves as the token of the current run: after its waits a run compares itself with it and
 * gives up when replaced. Use publishes the whole bundle at once, so a failed run leaves the
 * earlier one in place. Failures that Fetch returns and new bundles are sent as analytics events.
 */
using Engine;
using Kestrune.Logging;
using static Kestrune.Ads.ModelInference;

namespace Kestrune.Ads;

/// <summary>
/// Fetches the bundle of one model: its configuration, the manifest which that names, and the model which that names. The bundle
/// in use changes only when a new one is there whole, and is loaded again at the next start.
/// </summary>
public sealed class MLAdCheckConfigLoader(AdManager adManager, string modelType, string prefsKey)
{
    const string Cancelled = "Download cancelled";
    const int ModelTries = 10;

    static readonly TimeSpan BetweenTries = TimeSpan.FromSeconds(10);

    readonly string prefsGuidKey = prefsKey + "_Guid";
    readonly ILogger logger = Log.Logger;

    /// <summary>The current download. An earlier one notices after its next wait that it was replaced, and stops.</summary>
    Download? downloading;

    /// <summary>
    /// Remembered so that a failed reload does not discard the file that the working model came
    /// from.
    /// </summary>
    string? modelFileInUse;

    public string? Url { get; private set; }

    public MLAdCheckConfig? Config { get; private set; }

    public ModelInference? ModelInference { get; private set; }

    public string? BundleId { get; private set; }

    static RunningGame Game => RunningGame.Current;

    public void Init()
    {
        if (Game.Settings.GetText(prefsKey) is not { Length: > 0 } url) return;
        logger.Info?.Log($"{Prefix} Saved ml config url is \"{url}\"");
        // The saved id goes along, so the bundle keeps the same BundleId from one run to the next.
        DownloadConfig(url, Game.Settings.GetText(prefsGuidKey)!, cached: true).Forget();
    }

    public void UpdateUrl(string? url) => DownloadConfig(url, Game.Chance.Guid().ToString(), cached: false).Forget();

    /// <summary>Forgets the bundle for the next start; it stays loaded in this one.</summary>
    public void ClearUrl()
    {
        Game.Settings.Delete(prefsKey);
        Game.Settings.Delete(prefsGuidKey);
    }

    /// <summary>Adds what the bundle knows about the player, in lower case. What is there already stays.</summary>
    public void SetFeatures(Dictionary<string, object?> inputData)
    {
        // With "level" already present, a server value named "Level" is ignored. Without a
        // configuration nothing is added.
        foreach (var (name, value) in Config?.UserData ?? []) inputData.TryAdd(name.ToLowerInvariant(), value);
    }

    /// <summary>The bundle's features, and over them those of the client.</summary>
    internal Dictionary<string, object?> InputsWith(Dictionary<string, object?> clientFeatures)
    {
        // A copy, so that the caller's dictionary still holds only the client's features and can
        // be sent to analytics as such.
        var inputs = new Dictionary<string, object?>(clientFeatures);
        SetFeatures(inputs);
        return inputs;
    }

    async Task DownloadConfig(string? url, string guid, bool cached)
    {
        if (string.IsNullOrEmpty(url)) return;
        logger.Info?.Log($"{Prefix} Downloading ml config from \"{url}\"");
        // The same address keeps its running download, with its start time and id; the new guid is
        // dropped.
        if (url == downloading?.Url)
        {
            logger.Info?.Log($"{Prefix} Already downloading ml config from \"{url}\"");
            return;
        }

        // Comes before the next check on purpose: with A in use and B downloading, a call for A
        // stops B and keeps A.
        downloading = null;
        if (url == Url)
        {
            logger.Info?.Log($"{Prefix} Ml config is already downloaded \"{url}\"");
            return;
        }

        // Runs are compared by reference, so a later download of the same address is still a
        // different one.
        var own = downloading = new Download(url, guid, cached);
        try
        {
            // Cancelled runs are reported as failures too. Exceptions go to the log and the
            // journal instead, without this event.
            if (await Fetch(own) is { } failure) ReportFailure(own, failure);
        }
        catch (Exception error)
        {
            logger.Info?.Log($"{Prefix} Exception {error} during ml config downloading");
            Game.Journal.Exception(error);
        }
        finally
        {
            // A newer run may own the field by now and must not be cleared.
            if (downloading == own) downloading = null;
        }
    }

    /// <summary>What went wrong, if anything did.</summary>
    async Task<Failure?> Fetch(Download own)
    {
        var configFile = await adManager.Proxy.DownloadServedFile(own.Url);
        // Checked before the file is looked at, so that a replaced run counts as cancelled and not
        // as a failed download.
        if (downloading != own) return new(Cancelled);
        if (configFile == null) return Logged(logger.Info, $"Failed to download ml config \"{own.Url}\"", new("Failed to download config"));
        if (KestRune.JSON.DeserializeFromFile<MLAdCheckConfig?>(configFile, null) is not { } config)
        {
            return Logged(logger.Error, "Failed to parse ml config", new("Incorrect config"));
        }

        var manifestUrl = config.ManifestUrl;
        var manifestFile = await adManager.Proxy.DownloadServedFile(manifestUrl);
        if (downloading != own) return new(Cancelled);
        if (manifestFile == null)
        {
            return Logged(logger.Info, $"Failed to download manifest \"{manifestUrl}\"", new("Failed to download manifest", manifestUrl));
        }

        // Fails only when the manifest itself is null; a missing model address passes here and
        // goes on to the download.
        if (KestRune.JSON.DeserializeFromFile<ModelManifest?>(manifestFile, null) is not { ModelUrl: var modelUrl })
        {
            return Logged(logger.Error, "Failed to parse manifest", new("Incorrect manifest", manifestUrl));
        }

        // Holds both addresses for the remaining exits, which change only the error text.
        var failure = new Failure(Cancelled, manifestUrl, modelUrl);
        var modelFile = await DownloadWithRetries(modelUrl, ModelTries, own);
        // Has to come before the null check, because DownloadWithRetries also returns null when
        // the run was replaced.
        if (downloading != own) return failure;
        if (modelFile == null)
        {
            return Logged(
                logger.Warning, $"Failed to download model from \"{modelUrl}\"", failure with { Error = "Failed to download model file" });
        }

        // The bundle of the last run is taken even when a newer one was asked for meanwhile: that one may turn out broken.
        var inference = await Load(modelFile, manifestFile);
        // Example: saved bundle A is being loaded when B is asked for. If B has not been put in
        // use yet, Config is null and A is taken; if B was quicker, A is dropped. A run replaced
        // during its downloads has already ended above.
        if (downloading != own && !(own.Cached && Config == null)) return failure;
        if (inference == null)
        {
            // A file that cannot be loaded is discarded, unless the model in use came from that
            // same file.
            if (modelFile != modelFileInUse) ServedAddresses.DiscardDamaged(modelFile);
            return Logged(logger.Warning, $"Failed to load model from \"{modelUrl}\"", failure with { Error = "Failed to load model" });
        }

        modelFileInUse = modelFile;
        Use(own, config, inference, modelUrl);
        return null;
    }

    async Task<string?> DownloadWithRetries(string? url, int retryCount, Download own)
    {
        // Each failed try is followed by a pause, the last one included, so ten failures wait 10 ×
        // 10 = 100 seconds in total. The log counts from 0 to 9.
        for (var i = 0; i < retryCount; i++)
        {
            logger.Info?.Log($"[RORIDU][FD] Retry {i}/{retryCount} for \"{url}\"");
            // Checked after each pause, so that a replaced run starts no further download.
            if (downloading != own) return null;
            if (await adManager.Proxy.DownloadServedFile(url) is { Length: > 0 } path) return path;
            await Game.Clock.Delay(BetweenTries);
        }

        return null;
    }

    void Use(Download own, MLAdCheckConfig config, ModelInference inference, string? modelUrl)
    {
        logger.Info?.Log($"{Prefix} Downloaded ml config from \"{own.Url}\"");
        (Url, Config, ModelInference, BundleId) = (own.Url, config, inference, own.BundleId);
        // A bundle from the settings is neither saved again nor reported as new.
        if (own.Cached) return;
        // Saved only once the model has loaded, so the next start does not begin with a bundle
        // that never worked.
        Game.Settings.SetText(prefsKey, own.Url);
        Game.Settings.SetText(prefsGuidKey, own.BundleId);
        Report(new()
        {
            ["outcome"] = true,
            ["model_type"] = modelType,
            ["ml_bundle_id"] = own.BundleId,
            ["model_url"] = modelUrl,
            ["manifest_url"] = config.ManifestUrl,
            ["historical_features"] = config.UserData,
            ["total_load_time"] = own.Seconds,
        });
    }

    /// <summary>
    /// The event gets a fresh id, not that of the run. The addresses are added only as far as the
    /// run got to know them.
    /// </summary>
    void ReportFailure(Download own, Failure failure)
    {
        var payload = new Dictionary<string, object?>
        {
            ["outcome"] = false,
            ["model_type"] = modelType,
            ["ml_bundle_id"] = Game.Chance.Guid().ToString(),
            ["total_load_time"] = own.Seconds,
            ["validation_errors"] = new[] { failure.Error },
        };
        if (!string.IsNullOrEmpty(failure.ManifestUrl)) payload["manifest_url"] = failure.ManifestUrl;
        if (!string.IsNullOrEmpty(failure.ModelUrl)) payload["model_url"] = failure.ModelUrl;
        Report(payload);
    }

    void Report(Dictionary<string, object?> payload) => adManager.Proxy.Analytics.SendAdEvent("ML_Bundle_Processed", payload);

    /// <summary>
    /// The level is null when it is switched off; the failure is returned all the same.
    /// </summary>
    static Failure Logged(ILogHandler? level, string line, Failure failure)
    {
        level?.Log($"{Prefix} {line}");
        return failure;
    }

    sealed record Failure(string Error, string? ManifestUrl = null, string? ModelUrl = null);

    sealed class Download(string url, string bundleId, bool cached)
    {
        /// <summary>
        /// Taken when the run is created, so Seconds includes the retries and their pauses.
        /// </summary>
        readonly DateTime begin = Game.Clock.UtcNow;

        public string Url => url;

        public string BundleId => bundleId;

        /// <summary>It is the bundle of the last run, whose files should all be here.</summary>
        public bool Cached => cached;

        public double Seconds => (Game.Clock.UtcNow - begin).TotalSeconds;
    }
}
