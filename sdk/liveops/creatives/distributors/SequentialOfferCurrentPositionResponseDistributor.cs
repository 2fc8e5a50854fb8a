/*
 * Writes the cached positions into the answer's own models, so whatever reads them afterwards sees
 * the local count.
 */
namespace KestRune.LiveOps;

/// <summary>Once the player has bought from any sequence, the local count replaces the server's, since it includes the free offers.</summary>
public sealed class SequentialOfferCurrentPositionResponseDistributor(
    IDataCache<SequentialOffersCurrentPositionsData> sequentialOffersCurrentPositionsDataCache,
    ILiveOpsLogger logger) : IResponseDistributor<LiveOpsCampaignsResponse>
{
    /// <summary>
    /// Gives 0 for a creative that has no entry.
    /// </summary>
    public static uint GetCurrentPosition(int creativeId, SequentialOffersCurrentPositionsData data) =>
        data.CurrentPositions.GetValueOrDefault(creativeId);

    public void Distribute(LiveOpsCampaignsResponse response)
    {
        // Without cached data the server's positions stay as they came.
        if (response.CreativeModels is not { Length: > 0 } models || sequentialOffersCurrentPositionsDataCache.LoadData() is not { } data) return;
        foreach (var model in models)
        {
            // The cache is keyed by creative id, so all sequences of one creative get the same
            // position.
            foreach (var sequence in model.Elements<SequentialOffersLayoutValue>())
            {
                var position = sequence.Value.CurrentOfferPosition = GetCurrentPosition(model.Id, data);
                logger.Log($"[KRNLiveOps][SequentialOffers] Set sequential offers current position for Creative {model.Id} to {position}.");
            }
        }
    }
}
