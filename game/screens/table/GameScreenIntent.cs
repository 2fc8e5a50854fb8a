namespace Blackjack;

public sealed record GameScreenIntent(
    PlayerProfile Profile,
    BlackjackTableController Table,
    DailyChallengeManager DailyChallengeManager,
    BlackjackAds BlackjackAds,
    QuestManager QuestManager,
    HapticFeedbackManager HapticFeedbackManager);
