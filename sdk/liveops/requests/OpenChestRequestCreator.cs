/*
 * Passes one new request through two builders: the first fills the shared envelope fields, the
 * second puts in the chests gathered so far.
 */
namespace KestRune.LiveOps;

/// <summary>Makes the envelope with the gathered chests in it.</summary>
public sealed class OpenChestRequestCreator(
    IRequestBuilder<LiveOpsRequest> liveOpsRequestBuilder,
    IRequestBuilder<OpenChestRequest> openChestRequestBuilder) : ILiveOpsRequestCreator<OpenChestRequest>
{
    public OpenChestRequest Create()
    {
        var request = new OpenChestRequest();
        liveOpsRequestBuilder.Build(request);
        openChestRequestBuilder.Build(request);
        return request;
    }
}
