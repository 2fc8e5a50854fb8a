namespace Blackjack;

/// <summary>What was at stake in the hand after which an ad might come.</summary>
/// <param name="Blackjack">The dealer or the player had a natural blackjack.</param>
/// <param name="Credit">The player's credit now.</param>
/// <param name="Bet">The bet of this hand.</param>
/// <param name="LevelUp">The bet was enough for the next level.</param>
/// <param name="SessionGameCount">The hands of this session, this one included.</param>
public sealed record AdConditions(bool Blackjack, long Credit, long Bet, bool LevelUp, int SessionGameCount);
