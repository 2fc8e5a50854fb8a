namespace KestRune.LiveOps;

/// <summary>Gives the user the first catalogue, and takes back the attributes that have arrived.</summary>
public sealed class InitResponseDistributor(LiveOpsUser liveOpsUser) : IResponseDistributor<InitResponseWithRequest>
{
    public void Distribute(InitResponseWithRequest response)
    {
        liveOpsUser.Shop = response.InitResponse.Shop;
        liveOpsUser.ClearSentAttributes(response.LiveOpsRequest.Attributes);
    }
}
