/*
 * Plays an ad network by hand. Requests are written down and stay open until a test calls Fill or
 * Refuse, which raise the matching event of AdProvider. A shown ad stays in OnScreen, with its
 * callback kept beside it, until Play or FailToDisplay ends it through End. Interstitials and
 * rewarded videos share the same lists and the same screen, and only the id tells which event to
 * raise. As Create returns the object itself, the test and the ads hold the same provider.
 */
using Kestrune.Ads;

namespace Tests.Sdk.Ads;

/// <summary>A provider that answers nothing until a test says so. Ids that begin with "rv" are those of rewarded videos.</summary>
sealed class HandFedSource : AdProvider, IAdProviderFactory
{
    /// <summary>
    /// Belongs to the ad in OnScreen; the two are set and cleared together.
    /// </summary>
    Action<bool>? callback;

    public override string Name => "hand";

    /// <summary>Every request so far.</summary>
    public List<(string Id, float Floor)> Requests { get; } = [];

    public List<string> Unanswered { get; } = [];

    /// <summary>
    /// Ids whose ad counts as expired at the next check that finds it loaded.
    /// </summary>
    public HashSet<string> Stale { get; } = [];

    public List<string> BannerCalls { get; } = [];

    public string? OnScreen { get; private set; }

    /// <summary>Shows that began while another ad was on the screen.</summary>
    public int Overlaps { get; private set; }

    /// <summary>Every call throws.</summary>
    public bool Broken { get; set; }

    public AdProvider Create() => this;

    public override async Task Init(AdManager adManager)
    {
        // The check comes after the base call and before Initialized is set, so a broken source
        // fails the returned task and does not report itself as ready.
        await base.Init(adManager);
        ThrowIfBroken();
        Initialized = true;
    }

    /// <summary>
    /// A revenue of 0.01 for one ad makes 10 for a thousand, which is why a min_cpm_value of 10
    /// lets it pass and 10.1 does not.
    /// </summary>
    public void Fill(string id, double revenue = 0.01)
    {
        // Removed before the event, so that a new request for the same id, made by a listener,
        // stays in the list.
        Unanswered.Remove(id);
        (IsVideo(id) ? RewardedAdLoaded : InterstitialAdLoaded)?.Invoke(Ad(id, revenue));
    }

    /// <summary>
    /// Works on a copy, because Fill changes Unanswered during the loop.
    /// </summary>
    public void FillAll() => Unanswered.ToList().ForEach(id => Fill(id));

    public void Refuse(string id, int code = 204)
    {
        Unanswered.Remove(id);
        (IsVideo(id) ? RewardedAdFailedToLoad : InterstitialAdFailedToLoad)?.Invoke(new() { AdUnitId = id, Code = code, Message = "No fill" });
    }

    /// <summary>The ad appears, is clicked and closed. Gives the callback, for a test that wants to call it again.</summary>
    public Action<bool> Play(bool watched = true, double revenue = 0.01) => End(watched, id =>
    {
        // Adding the delegates gives one call that runs shown, clicked and hidden in this order;
        // events without listeners drop out, and with none at all the sum is null.
        var reports = IsVideo(id)
            ? RewardedAdShown + RewardedAdClicked + RewardedAdHidden
            : InterstitialAdShown + InterstitialAdClicked + InterstitialAdHidden;
        reports?.Invoke(Ad(id, revenue));
    });

    public void FailToDisplay() => End(watched: false, id =>
        (IsVideo(id) ? RewardedAdFailedToDisplay : InterstitialAdFailedToDisplay)?.Invoke(new() { AdUnitId = id, Message = "No screen" }));

    public override void RequestInterstitial(string adUnitId, float cpmFloor, IAdUnitSettings? settings)
    {
        ThrowIfBroken();
        Requests.Add((adUnitId, cpmFloor));
        Unanswered.Add(adUnitId);
    }

    public override void RequestRewardedVideo(string adUnitId, float cpmFloor, IAdUnitSettings? settings) =>
        RequestInterstitial(adUnitId, cpmFloor, settings);

    public override void ShowInterstitial(string adUnitId, Action callback) => ShowRewardedVideo(adUnitId, _ => callback());

    public override void ShowRewardedVideo(string adUnitId, Action<bool> callback)
    {
        // Throws before anything changes, so a failed show leaves the screen as it was.
        ThrowIfBroken();
        // Counted and not thrown, so the test can assert on it later; the newer ad then takes the
        // place of the older.
        if (OnScreen != null) Overlaps++;
        (OnScreen, this.callback) = (adUnitId, callback);
    }

    public override void CheckIfInterstitialExpired(string adUnitId, InterstitialAdUnit adUnit) => Expire(adUnit, InterstitialAdExpired);

    public override void CheckIfRewardedVideoExpired(string adUnitId, RewardedVideoAdUnit adUnit) => Expire(adUnit, RewardedAdExpired);

    public override void ShowBanner(BannerPosition bannerPosition, float cpmFloor) => BannerCalls.Add($"{bannerPosition} {cpmFloor}");

    public override void HideBanner() => BannerCalls.Add("hidden");

    static bool IsVideo(string id) => id.StartsWith("rv", StringComparison.Ordinal);

    /// <summary>
    /// The network name follows from the id, so a rule for "net_a" concerns the ads of "a".
    /// </summary>
    static AdInfo Ad(string id, double revenue) =>
        new() { AdUnitId = id, NetworkName = $"net_{id}", CreativeId = $"film_{id}", Revenue = revenue };

    Action<bool> End(bool watched, Action<string> report)
    {
        // Needs an ad on the screen. Both fields are emptied before anyone is told, since a
        // listener or the callback may start the next ad at once, which would otherwise count as
        // an overlap and then be wiped out.
        var (id, done) = (OnScreen!, callback!);
        (OnScreen, callback) = (null, null);
        report(id);
        done(watched);
        return done;
    }

    void Expire(FullScreenAdUnit unit, Action<string>? expired)
    {
        ThrowIfBroken();
        // IsLoaded is asked first, so the mark of an ad not yet loaded is kept for later. Remove
        // uses the mark up, which gives one expiry for each mark.
        if (!unit.IsLoaded || !Stale.Remove(unit.AdUnitId)) return;
        unit.IsLoaded = false;
        expired?.Invoke(unit.AdUnitId);
    }

    void ThrowIfBroken()
    {
        if (Broken) throw new InvalidOperationException("Broken source");
    }
}
