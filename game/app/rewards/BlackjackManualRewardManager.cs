using KestRune.UI;

namespace Blackjack;

/// <summary>Would let the player take what the server has given. Nothing is shown yet.</summary>
public sealed class BlackjackManualRewardManager
{
    /// <summary>Ends when the player has taken everything.</summary>
    public Task ClaimManualRewards(INavigation navigation) => Task.CompletedTask;
}
