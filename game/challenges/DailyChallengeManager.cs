namespace Blackjack;

/// <summary>The rules of the daily challenge. There is none yet, and it stays locked.</summary>
public sealed class DailyChallengeManager
{
    public bool IsDailyChallengeUnlocked => false;

    public bool DcButtonOnGameScreenEnabled => false;

    public bool DcButtonTagOnGameScreenEnabled => false;

    public void UpdateConfig(DailyChallengeConfig config)
    {
    }
}
