namespace Blackjack.DailyChallenges;

/// <summary>Who plays the daily challenge, and at which table.</summary>
public sealed record DailyChallengeGameScreenIntent(
    PlayerProfile Profile,
    DailyChallengeTableController Table,
    DailyChallengeManager DailyChallengeManager,
    QuestManager QuestManager,
    HapticFeedbackManager HapticFeedbackManager);
