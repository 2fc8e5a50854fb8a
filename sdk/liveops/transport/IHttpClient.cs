namespace KestRune.LiveOps;

/// <summary>Asks the live-ops server in JSON. Whatever goes wrong on the way is in the response.</summary>
public interface IHttpClient
{
    /// <summary>What every path is appended to. Without it every call fails.</summary>
    Uri? Url { get; set; }

    Task<ResponseMessage<TSuccessData, TErrorData>> SendAsync<TRequest, TSuccessData, TErrorData>(
        string path, HttpMethod method, TRequest request);
}
