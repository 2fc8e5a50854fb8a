/*
 * Makes a new envelope at each call and has the injected builder fill it, so no two attempts share
 * a request.
 */
namespace KestRune.LiveOps;

/// <summary>Makes the plain envelope.</summary>
public sealed class LiveOpsRequestCreator(IRequestBuilder<LiveOpsRequest> liveOpsRequestBuilder) : ILiveOpsRequestCreator<LiveOpsRequest>
{
    public LiveOpsRequest Create()
    {
        var request = new LiveOpsRequest();
        liveOpsRequestBuilder.Build(request);
        return request;
    }
}
