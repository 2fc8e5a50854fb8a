namespace KestRune.LiveOps;

/// <summary>Sends JSON requests to the live-ops server. Failures are reported in the response, not thrown.</summary>
public interface IHttpClient
{
    /// <summary>What every path is appended to. Without it every call fails.</summary>
    Uri? Url { get; set; }

    Task<ResponseMessage<TSuccessData, TErrorData>> SendAsync<TRequest, TSuccessData, TErrorData>(
        string path, HttpMethod method, TRequest request);
}
