namespace KestRune.Network;

/// <summary>Sends JSON requests to a server. Failures are reported in the response, not thrown.</summary>
public interface IHttpClient
{
    Task<ResponseMessage<TSuccessData, TErrorData>> SendAsync<TRequestMessage, TSuccessData, TErrorData>(
        string path, HttpMethod method, TRequestMessage requestMessage)
        where TRequestMessage : RequestMessage;

    /// <param name="postContent">The JSON to send; for a GET its members become the query.</param>
    Task<ResponseMessage<TSuccessData, TErrorData>> SendAsync<TSuccessData, TErrorData>(
        string path, HttpMethod method, string postContent, bool signed);
}
