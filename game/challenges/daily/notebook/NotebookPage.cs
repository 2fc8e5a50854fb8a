namespace Blackjack.DailyChallenges;

/// <summary>The direction in which a leaf is turned.</summary>
public enum NotebookPage
{
    Next = 0,
    Previous = 1,
}
