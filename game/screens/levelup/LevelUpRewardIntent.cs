namespace Blackjack;

/// <param name="Level">That the player has reached.</param>
/// <param name="QuestsUnlocked">It brings the quests.</param>
/// <param name="MaxLevelReached">There is none above it.</param>
public sealed record LevelUpRewardIntent(int Level, bool QuestsUnlocked, bool MaxLevelReached);
