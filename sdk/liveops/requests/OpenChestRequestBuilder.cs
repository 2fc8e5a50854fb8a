namespace KestRune.LiveOps;

/// <summary>Puts the gathered chests into a request, the newest first, and forgets them.</summary>
public sealed class OpenChestRequestBuilder : IRequestBuilder<OpenChestRequest>, IChestsRequestsAggregator
{
    readonly Stack<ChestRequestModel> chestRequests = [];

    public IReadOnlyCollection<ChestRequestModel> ChestRequestModels => chestRequests;

    public void AddChestRequest(ChestRequestModel chest) => chestRequests.Push(chest);

    public void Build(OpenChestRequest request)
    {
        request.Chests = [.. chestRequests];
        chestRequests.Clear();
    }
}
