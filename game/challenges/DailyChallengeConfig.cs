namespace Blackjack;

/// <summary>What the server says about the daily challenge. Nothing is read yet.</summary>
public sealed record DailyChallengeConfig;
