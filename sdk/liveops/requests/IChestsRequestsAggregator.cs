namespace KestRune.LiveOps;

/// <summary>Gathers the chests for the next call that opens some.</summary>
public interface IChestsRequestsAggregator
{
    void AddChestRequest(ChestRequestModel chest);
}
