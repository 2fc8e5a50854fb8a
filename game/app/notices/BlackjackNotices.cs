using KestRune.UI;

namespace Blackjack;

/// <summary>Would show what every player has to be told once. There is nothing to tell yet.</summary>
public sealed class BlackjackNotices(INavigation navigation)
{
    public INavigation Navigation { get; } = navigation;

    /// <summary>Ends when the player has read everything.</summary>
    public Task ShowNotices() => Task.CompletedTask;
}
