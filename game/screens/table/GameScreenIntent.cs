namespace Blackjack;

/// <summary>The player, the table and the services that the table's screen works with.</summary>
public sealed record GameScreenIntent(
    PlayerProfile Profile,
    BlackjackTableController Table,
    DailyChallengeManager DailyChallengeManager,
    BlackjackAds BlackjackAds,
    QuestManager QuestManager,
    HapticFeedbackManager HapticFeedbackManager);
