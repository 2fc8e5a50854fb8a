namespace Kestrune.Ads.Http;

/// <summary>What came of a request to a server of the ads.</summary>
public sealed class ResponseMessage<TSuccessData, TErrorData> : KestRune.Network.ServerReply<TSuccessData, TErrorData>
{
    public StatusCode StatusCode { get; set; } = StatusCode.Failed;

    protected override bool HasGoodStatus => HttpStatusCode == 200 && StatusCode == StatusCode.Completed;
}
