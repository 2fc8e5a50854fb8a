namespace Blackjack.DailyChallenges;

/// <summary>The video that some attempts cost.</summary>
static class ChallengeAds
{
    /// <summary>The icon for the button that starts an attempt on that day; null when no video is due.</summary>
    public static string? IconBefore(DateTime day) => IsDue(day) ? "video" : null;

    /// <summary>Starts an attempt, after its video if one is due. Whether that was watched to its end does not matter.</summary>
    public static void ShowBefore(DateTime day, Action start)
    {
        if (IsDue(day)) BlackjackApplication.Instance.BlackjackAds.ShowRewardedVideo(BlackjackAdsPlacements.DcReplayRewardedPlacement, _ => start());
        else start();
    }

    static bool IsDue(DateTime day) => BlackjackApplication.Instance.DailyChallengeManager.DoWeNeedToShowDcAd(day);
}
