namespace Blackjack;

/// <summary>Which quests are shown, and where their chips go.</summary>
/// <param name="UITopBar">That of the screen below.</param>
/// <param name="UpdateBalanceCallback">Lets that bar show what the player has.</param>
public sealed record QuestsScreenIntent(
    QuestManager QuestManager,
    UITopBar UITopBar,
    Action UpdateBalanceCallback,
    HapticFeedbackManager HapticFeedbackManager)
{
    public IReadOnlyList<Quest> Quests => QuestManager.Quests;

    public DateTimeOffset EndDateTime => QuestManager.EndDate;
}
