namespace Blackjack.DailyChallenges;

/// <summary>How a challenge ended, and whether its day was passed before.</summary>
public sealed record ChallengeEndedArgs(bool Won, bool WonPreviously);
