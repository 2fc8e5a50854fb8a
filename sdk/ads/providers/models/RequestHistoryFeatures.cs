/*
 * Derives features from a request history held as parallel lists, in which one index means one
 * request across all lists. SetStatistics splits the history by format and writes aggregates,
 * while the two Fill methods write the lists themselves, whole for analytics and as one key per
 * entry for inference. Nothing is cached: each call reads the history as it stands and writes into
 * the caller's dictionary. The lists must stay aligned and start with the newest request, because
 * the recent averages take from the front.
 */
namespace Kestrune.Ads;

/// <summary>What the model for floors is told about the latest requests for ads, the newest first.</summary>
sealed class RequestHistoryFeatures(MLCpmData history, string? adUnitId)
{
    /// <summary>
    /// Computed anew at each access. With "a" as the current id, a history of a, b, a gives 1, 0,
    /// 1.
    /// </summary>
    int[] IsCurrentAdUnit => [.. history.RequestsAdUnits.Select(id => id == adUnitId ? 1 : 0)];

    public void SetStatistics(Dictionary<string, object?> features, int sessionId)
    {
        // The split is done once, and the local functions below write each statistic for both
        // formats.
        Requests[] formats = [OfFormat("interstitial", interstitial: true), OfFormat("rewarded", interstitial: false)];
        SetSpread("prev_cpm", format => format.Cpms);
        SetSpread("prev_cpm_success", format => format.Successes);
        SetRecent("prev_cpm", format => format.Cpms);
        SetRecent("prev_cpm_success", format => format.Successes);
        Set("avg_prev_cpm_floor", format => Average(format.Floors));
        Set("max_prev_cpm_floor", format => Max(format.Floors));
        Set("prev_request_count", format => format.Cpms.Length);
        Set("prev_request_success_count", format => format.Successes.Length);

        // Only requests with a CPM above zero are kept, so the exact and not exact counts add up
        // to the successes of both formats. A missing precision counts as not exact.
        var precisions = history.RequestsCpms.Zip(history.RequestsRevenuePrecisions).Where(request => request.First > 0).ToArray();
        features["prev_distinct_networks_count"] = history.RequestsNetworks.Where(network => !string.IsNullOrEmpty(network))
            .Distinct().Count();
        features["prev_distinct_sessions_count"] = history.RequestsSessionIds.Distinct().Count();
        features["prev_requests_current_session_count"] = history.RequestsSessionIds.Count(id => id == sessionId);
        features["prev_is_exact_revenue_success_count"] = precisions.Count(request => request.Second == "exact");
        features["prev_is_not_exact_revenue_success_count"] = precisions.Count(request => request.Second != "exact");

        void Set(string name, Func<Requests, object?> value)
        {
            // The format's name ends the key, as in "max_prev_cpm_floor_rewarded".
            foreach (var format in formats) features[$"{name}_{format.Name}"] = value(format);
        }

        void SetSpread(string name, Func<Requests, float[]> values)
        {
            Set($"avg_{name}", format => Average(values(format)));
            Set($"max_{name}", format => Max(values(format)));
            Set($"min_{name}", format => Min(values(format)));
            Set($"std_{name}", format => StdDev(values(format)));
        }

        void SetRecent(string name, Func<Requests, float[]> values)
        {
            // With fewer than five entries the average covers those there are, and with none it is
            // null. For successes these are the newest five successes, not the successes among the
            // newest five requests.
            Set($"avg_{name}_recent5", format => Average([.. values(format).Take(5)]));
            Set($"avg_{name}_recent10", format => Average([.. values(format).Take(10)]));
        }
    }

    /// <summary>Whole lists, as copies: an event may be written later, when the history has moved on.</summary>
    public void FillArrayDataForAnalytics(Dictionary<string, object?> features)
    {
        features["prev_request_cpm_floor"] = history.RequestsCpmFloors.ToArray();
        features["prev_request_cpm"] = history.RequestsCpms.ToArray();
        features["prev_request_network"] = history.RequestsNetworks.ToArray();
        features["prev_is_current_ad_unit"] = IsCurrentAdUnit;
        features["prev_request_adunit_type"] = history.RequestsAdUnitTypes.ToArray();
        features["prev_session_id"] = history.RequestsSessionIds.ToArray();
        features["prev_request_revenue_precision"] = history.RequestsRevenuePrecisions.ToArray();
    }

    /// <summary>One feature for each entry: the newest CPM is "prev0_request_cpm".</summary>
    public void FillArrayDataForInference(Dictionary<string, object?> inputs)
    {
        Spread("request_cpm_floor", history.RequestsCpmFloors);
        Spread("request_cpm", history.RequestsCpms);
        Spread("request_network", history.RequestsNetworks);
        Spread("is_current_ad_unit", IsCurrentAdUnit);
        Spread("request_adunit_type", history.RequestsAdUnitTypes);
        Spread("session_id", history.RequestsSessionIds);
        Spread("revenue_precision", history.RequestsRevenuePrecisions);

        void Spread<T>(string name, IReadOnlyList<T> values)
        {
            // The history's length decides how many keys are written: three entries give prev0 to
            // prev2. Higher indexes are not touched, so in a fresh dictionary they are missing and
            // take the manifest's default.
            for (var i = 0; i < values.Count; i++) inputs[$"prev{i}_{name}"] = values[i];
        }
    }

    static float? Average(float[] values) => values.Length == 0 ? null : values.Average();

    static float? Max(float[] values) => values.Length == 0 ? null : values.Max();

    static float? Min(float[] values) => values.Length == 0 ? null : values.Min();

    static float? StdDev(float[] values)
    {
        // The sum is divided by n - 1, which would be zero for a single value. For 2 and 4 the
        // mean is 3, the squares add up to 2, and the result is the root of 2 / 1, about 1.41.
        if (values.Length < 2) return null;
        var mean = values.Average();
        return MathF.Sqrt(values.Sum(value => (value - mean) * (value - mean)) / (values.Length - 1));
    }

    /// <summary>
    /// Type 0 is an interstitial, and any other type counts as rewarded. Filtering keeps the order,
    /// so the newest stays first. CPMs of 5, 0 and 3 give Successes of 5 and 3, while Cpms and
    /// Floors keep all three requests.
    /// </summary>
    Requests OfFormat(string name, bool interstitial)
    {
        var own = history.RequestsAdUnitTypes.Zip(history.RequestsCpms, history.RequestsCpmFloors)
            .Where(request => (request.First == 0) == interstitial).ToArray();
        float[] cpms = [.. own.Select(request => request.Second)];
        return new(name, cpms, [.. cpms.Where(cpm => cpm > 0)], [.. own.Select(request => request.Third)]);
    }

    sealed record Requests(string Name, float[] Cpms, float[] Successes, float[] Floors);
}
