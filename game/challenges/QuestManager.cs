namespace Blackjack;

/// <summary>Would hand out quests and count them. There are none yet, so their button is not shown.</summary>
public sealed class QuestManager
{
    /// <summary>Told when there are other quests, or the player has looked at them.</summary>
    public event Action? QuestsUpdated
    {
        add { }
        remove { }
    }

    public bool Visible => false;

    public bool Unlocked => false;

    /// <summary>The level that brings them.</summary>
    public int UnlockLevel => 0;

    public bool HasNotification => false;

    public bool ShouldShowUnlockAnimation => false;

    public void OnRegularGameStarted(BlackjackGame game)
    {
    }

    /// <summary>Called each frame.</summary>
    public void UpdateActiveAllocation()
    {
    }

    public void MarkUnlockAnimationAsShown()
    {
    }
}
