namespace KestRune.LiveOps;

/// <summary>The player got chests of one kind.</summary>
public sealed class GachaChestReceivedTrigger : BaseTrigger
{
    public GachaChestReceivedTrigger(string? chestUid, long quantity)
        : base("gacha_chest_received", hasArguments: true)
    {
        Set("chest_uid", chestUid);
        Set("quantity", quantity);
    }
}
