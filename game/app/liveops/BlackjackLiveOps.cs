namespace Blackjack;

/// <summary>Would connect the game with the server that plans offers and events. There is none yet.</summary>
public sealed class BlackjackLiveOps
{
    public bool DebugLogsEnabled { get; set; }

    public void Init(string installId)
    {
    }
}
