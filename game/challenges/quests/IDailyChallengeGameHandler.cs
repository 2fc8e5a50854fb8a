using Blackjack.DailyChallenges;

namespace Blackjack;

/// <summary>A quest that is played in the daily challenge.</summary>
public interface IDailyChallengeGameHandler
{
    void HandleDailyChallengeGameStart(DailyChallengeGame game);
}
