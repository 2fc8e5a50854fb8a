namespace KestRune.LiveOps;

/// <summary>Gives the user the first catalogue, and clears the pending attributes that the server has confirmed.</summary>
public sealed class InitResponseDistributor(LiveOpsUser liveOpsUser) : IResponseDistributor<InitResponseWithRequest>
{
    public void Distribute(InitResponseWithRequest response)
    {
        liveOpsUser.Shop = response.InitResponse.Shop;
        liveOpsUser.ClearSentAttributes(response.LiveOpsRequest.Attributes);
    }
}
