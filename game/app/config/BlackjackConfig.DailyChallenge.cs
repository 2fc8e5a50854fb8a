using Blackjack.DailyChallenges;
using Engine;

namespace Blackjack;

public static partial class BlackjackConfig
{
    public static DailyChallengeConfig DailyChallengeConfig => new(
        static () => Remote.Get<DailyChallengeDayData[]>(DailyChallengesData.DaysKey) ?? PackagedChallenges?.Days.ToArray(),
        static () => Remote.Get<DailyChallengeMap[]>(DailyChallengesData.MapKey) ?? PackagedChallenges?.Map.ToArray())
    {
        DcOn = Remote.GetBool("daily_challenge_on"),
        DcReward = Remote.GetLong("daily_challenge_reward"),
        DcStraightToToday = Remote.GetBool("daily_challenge_straight_to_today"),
        DcAdOnFirstToday = Remote.GetBool("daily_challenge_ad_on_first_attempt_of_todays"),
        DcAdOnSubsequentToday = Remote.GetBool("daily_challenge_ad_on_subsequent_attempt_of_todays"),
        DcAdOnFirstPreviousDays = Remote.GetBool("daily_challenge_ad_on_first_attempt_of_previous_days"),
        DcAdOnSubsequentPreviousDays = Remote.GetBool("daily_challenge_ad_on_subsequent_attempt_of_previous_days"),
        DcReplayFromStart = Remote.GetBool("daily_challenge_replay_from_start"),
        DcDealsToSurface = Remote.Get<List<int>>("daily_challenge_deals_to_surface"),
        DcDealsToSurfaceFirstSession = Remote.Get<List<int>>("daily_challenge_deals_to_surface_on_first_session"),
        DailyChallengeTableButtonEnabled = Remote.GetBool("daily_challenge_table_button_enabled"),
        DailyChallengeTableButtonTagEnabled = Remote.GetBool("daily_challenge_table_button_tag_enabled"),
        DailyChallengeTableConfig = Remote.Get<DailyChallengeTableConfig>("daily_challenge_config"),
    };

    /// <summary>The packaged challenges could not be read. That has been logged once, so the failures that follow from it need not be.</summary>
    public static bool PackagedChallengesAreSpoilt => RunningGame.Current.Resources.IsSpoilt(DailyChallengesData.FileName);

    // In a file of their own, because the other packaged values are all read at the start.
    static DailyChallengesData? PackagedChallenges => RunningGame.Current.Resources.Asset<DailyChallengesData>(DailyChallengesData.FileName);
}
