namespace Kestrune.Ads.Http;

/// <summary>Sends a record to a server of the ads and reads its answer. Failures are reported in the response, not thrown.</summary>
public interface IHttpClient
{
    Task<ResponseMessage<TSuccessData, TErrorData>> SendAsync<TRequestMessage, TSuccessData, TErrorData>(
        string path, HttpMethod method, TRequestMessage request)
        where TRequestMessage : RequestMessage;
}
