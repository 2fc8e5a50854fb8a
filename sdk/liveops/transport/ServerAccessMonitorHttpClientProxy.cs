/*
 * Passes each call to the wrapped client and reports its outcome to the monitor before the caller
 * sees the response.
 */
namespace KestRune.LiveOps;

/// <summary>Tells the monitor how each call went.</summary>
public sealed class ServerAccessMonitorHttpClientProxy(IHttpClient httpClient, IServerAccessMonitor serverAccessMonitor) : IHttpClient
{
    public Uri? Url
    {
        get => httpClient.Url;
        set => httpClient.Url = value;
    }

    public async Task<ResponseMessage<TSuccessData, TErrorData>> SendAsync<TRequest, TSuccessData, TErrorData>(
        string path, HttpMethod method, TRequest request)
    {
        var response = await httpClient.SendAsync<TRequest, TSuccessData, TErrorData>(path, method, request);
        // Failures come back as a response, so this line runs for them too; an unsuccessful answer
        // counts as no access, not only a lost connection.
        serverAccessMonitor.SetServerAccessed(response.IsSuccessful);
        return response;
    }
}
