namespace KestRune.Network;

/// <summary>Asks a server in JSON. Whatever goes wrong on the way is in the response.</summary>
public interface IHttpClient
{
    Task<ResponseMessage<TSuccessData, TErrorData>> SendAsync<TRequestMessage, TSuccessData, TErrorData>(
        string path, HttpMethod method, TRequestMessage requestMessage)
        where TRequestMessage : RequestMessage;

    /// <param name="postContent">The JSON to send; for a GET its members become the query.</param>
    Task<ResponseMessage<TSuccessData, TErrorData>> SendAsync<TSuccessData, TErrorData>(
        string path, HttpMethod method, string postContent, bool signed);
}
