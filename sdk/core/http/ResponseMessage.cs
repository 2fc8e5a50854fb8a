namespace KestRune.Network;

/// <summary>What came of a request to the game server.</summary>
public sealed class ResponseMessage<TSuccessData, TErrorData> : ServerReply<TSuccessData, TErrorData>
{
    public StatusCode StatusCode { get; set; } = StatusCode.Failed;

    protected override bool HasGoodStatus => HttpStatusCode == 200 && StatusCode == StatusCode.Completed;
}
