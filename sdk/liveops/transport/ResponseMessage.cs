namespace KestRune.LiveOps;

/// <summary>What came of a request to the live-ops server.</summary>
public sealed class ResponseMessage<TSuccessData, TErrorData> : KestRune.Network.ServerReply<TSuccessData, TErrorData>
{
    public StatusCode StatusCode { get; set; } = StatusCode.Failed;

    protected override bool HasGoodStatus => HttpStatusCode < 300 && StatusCode == StatusCode.Completed;
}
