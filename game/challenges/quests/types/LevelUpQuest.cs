namespace Blackjack;

/// <summary>Counts the levels that the player gains, wherever that is.</summary>
public sealed class LevelUpQuest : Quest
{
    public override void Initialize(QuestConfig config)
    {
        base.Initialize(config);
        Profile.LevelUp += OnLevelUp;
    }

    public override void OnQuestEnded() => Profile.LevelUp -= OnLevelUp;

    void OnLevelUp(int level) => IncrementQuestProgress(1);
}
