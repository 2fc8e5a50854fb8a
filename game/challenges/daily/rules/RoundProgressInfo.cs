namespace Blackjack.DailyChallenges;

/// <summary>How one round, counted from 0, was answered.</summary>
public sealed record RoundProgressInfo(int Round, Answer Answer, bool IsAnswerRight, bool IsLastRound);
