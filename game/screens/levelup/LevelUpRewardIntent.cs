namespace Blackjack;

/// <summary>The level that is celebrated, and what is special about it.</summary>
/// <param name="Level">The level that the player has reached.</param>
/// <param name="QuestsUnlocked">This level unlocks the quests.</param>
/// <param name="MaxLevelReached">This is the highest level.</param>
public sealed record LevelUpRewardIntent(int Level, bool QuestsUnlocked, bool MaxLevelReached);
