namespace Blackjack;

/// <summary>What the live-ops server would know of the player. Nothing is sent yet.</summary>
public sealed class LiveOpsAttributes
{
    public void Init()
    {
    }

    public void HandPlayed()
    {
    }

    public void ForceUpdateDateRelatedAttributes()
    {
    }
}
