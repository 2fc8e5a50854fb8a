using Engine;
using KestRune;
using Kestrune.Ads;
using Kestrune.Ads.Proxy;
using Kestrune.Logging;

namespace Blackjack;

/// <summary>Decides when an ad may come between two hands. A player who has bought ad removal gets none.</summary>
public sealed class BlackjackAds : AdManager
{
    const string DcWinFrequencyCounterKey = "KRN_AdConfig_DCWinFrequencyCounter";

    static readonly TimeSpan TimeToAppear = TimeSpan.FromSeconds(5);

    TimeSpan announcedAt;
    int dealsSinceRewardedImpression;
    int dealsSinceInterstitialImpression;

    public BlackjackAds(IProxy proxy)
        : base(proxy)
    {
        BlackjackAdsPlacements.Declare();
        RegisterCustomCounter("win_dc_frequency", () => DcWinFrequencyCounter);
        AdWillBeShown += _ => announcedAt = RunningGame.Current.Clock.Awake;
    }

    /// <summary>An ad has covered the game.</summary>
    public event Action? InterstitialShown;

    /// <summary>All daily challenges that were ever won here.</summary>
    public int DcWinFrequencyCounter
    {
        get => RunningGame.Current.Settings.GetInt(DcWinFrequencyCounterKey);
        set => RunningGame.Current.Settings.SetInt(DcWinFrequencyCounterKey, value);
    }

    /// <summary>Whether an ad was asked for in this run, even if none was there.</summary>
    public bool FirstAdShown => Stats.InterstitialShowCount > 0 || Stats.RewardedShowCount > 0;

    /// <summary>An ad is in front of the game, or about to be. Unlike a show, this ends even if the ad's source never answers.</summary>
    /// <remarks>Whatever its source, an ad holds the keys for as long as it can be seen.</remarks>
    public bool CoversTheGame =>
        IsShowingAd && (RunningGame.Current.Input.KeysAreHeld || RunningGame.Current.Clock.Awake - announcedAt < TimeToAppear);

    static bool AdsDisabled => GameHost.Current.PlayerProfile is { AdsDisabled: true };

    public void IncrementDeals()
    {
        dealsSinceInterstitialImpression++;
        dealsSinceRewardedImpression++;
    }

    /// <summary>True when an ad was asked for, whether or not one came.</summary>
    public bool TryShowInterstitial(AdConditions conditions, InterstitialPlacement placement)
    {
        if (ReasonToSkip(conditions) is { } reason)
        {
            Log.Info($"[Blackjack][Ads] Skip Interstitial Showing: {reason}");
            return false;
        }

        if (!IsDue(conditions.SessionGameCount)) return false;
        ShowInterstitial(placement);
        return true;
    }

    public override AdShowResult ShowInterstitial(InterstitialPlacement placement)
    {
        if (AdsDisabled || !BlackjackApplication.TableIsUncovered) return AdShowResult.Fail;
        var result = base.ShowInterstitial(placement);
        dealsSinceInterstitialImpression = 0;
        if (result.WasShown) InterstitialShown?.SafeInvoke();
        return result;
    }

    /// <summary>Ends when the ad after a daily challenge is over, or there is none.</summary>
    /// <param name="won">No ad follows a defeat.</param>
    /// <param name="wonPreviously">True for the first win of that day's challenge, which has a placement of its own.</param>
    public async Task TryShowDcWinInterstitial(bool won, bool wonPreviously)
    {
        if (won) DcWinFrequencyCounter++;
        if (!won || AdsDisabled)
        {
            Log.Info($"[Blackjack][Ads][DCWin] Skip Interstitial Showing: {(won ? "AdsDisabled" : "not victory")}");
            return;
        }

        if (wonPreviously && await ShowAndWait(BlackjackAdsPlacements.FirstDcWinInterstitial)) return;

        // A film that cannot be played holds the keys until the end of this frame.
        await RunningGame.Current.Clock.NextFrame();
        await ShowAndWait(BlackjackAdsPlacements.DcWinInterstitial);
    }

    /// <summary>Calls back once: true when the reward was earned. Without a video to show, that is before it returns.</summary>
    /// <param name="chips">
    /// What the callback pays for the video, before it returns. From the moment when the video says that they are earned until the
    /// callback, they are kept as an unclaimed reward: if the game ends in between, the next start pays them.
    /// </param>
    public async void ShowRewardedVideo(RewardedVideoPlacement placement, Action<bool> completed, long chips = 0)
    {
        var profile = GameHost.Current.PlayerProfile!;
        var earned = false;
        foreach (var provider in AdProviders) provider.RewardedAdEarned += KeepChips;
        var show = ShowRewardedVideo(placement).Task;
        var watched = await EndOf(show);
        dealsSinceRewardedImpression = 0;
        using (profile.InOneSave())
        {
            if (earned) profile.UnclaimedReward = Math.Max(profile.UnclaimedReward - chips, 0);
            completed.SafeInvoke(watched || earned);
        }

        // A video that was given up may still appear. The next start pays what it earns.
        await show;
        foreach (var provider in AdProviders) provider.RewardedAdEarned -= KeepChips;

        void KeepChips()
        {
            if (!earned) profile.AddReward(chips);
            earned = true;
        }
    }

    /// <summary>What a video's source answers; false when the video has been out of sight for too long without an answer.</summary>
    static async Task<bool> EndOf(Task<bool> show)
    {
        var (clock, input) = (RunningGame.Current.Clock, RunningGame.Current.Input);
        for (var seen = clock.Awake; !show.IsCompleted && clock.Awake - seen < TimeToAppear; await clock.NextFrame())
        {
            if (input.KeysAreHeld) seen = clock.Awake;
        }

        return show.IsCompleted && await show;
    }

    async Task<bool> ShowAndWait(InterstitialPlacement placement)
    {
        var show = ShowInterstitial(placement).Task;
        while (!show.IsCompleted && CoversTheGame) await RunningGame.Current.Clock.NextFrame();
        return show.IsCompleted && await show;
    }

    string? ReasonToSkip(AdConditions hand)
    {
        var least = BlackjackConfig.MinimumDealsBetweenAds;
        if (dealsSinceInterstitialImpression < least || dealsSinceRewardedImpression < least)
        {
            return "Deals Since Last Impression < MinimumDealsBetweenAds." +
                $"\nDealsSinceInterstitialImpression={dealsSinceInterstitialImpression}" +
                $"\nDealsSinceRewardedImpression={dealsSinceRewardedImpression}" +
                $"\nMinimumDealsBetweenAds={least}";
        }

        if (BlackjackConfig.SkipAdOnBlackjack && hand.Blackjack) return "Blackjack!";
        if (BlackjackConfig.SkipAdWhenBalanceLessThenBet && hand.Credit < hand.Bet)
        {
            return $"Credit < Bet.\nCredit={hand.Credit}\nBet={hand.Bet}";
        }

        return BlackjackConfig.SkipAdWhenUserGotLevelUp && hand.LevelUp ? "Level Up!" : null;
    }

    /// <summary>
    /// An ad is due after every so many hands, or else by a chance that grows with each deal and reaches one half at that many.
    /// </summary>
    bool IsDue(int sessionGameCount)
    {
        var frequency = BlackjackConfig.AdFrequency;
        if (BlackjackConfig.UseAdFreqAsImpPerHands) return (int)frequency != 0 && sessionGameCount % (int)frequency == 0;

        var deals = dealsSinceInterstitialImpression;
        var chance = 1 / (1 + MathF.Exp(-BlackjackConfig.AdProbabilityLogisticFunctionK * (deals - frequency)));
        var random = RunningGame.Current.Chance.Between(0, 1);
        Log.Info($"[Blackjack][Ads] BlackjackAds: Deals since imp={deals} Chance={chance} Random={random}");
        return random < chance;
    }
}
