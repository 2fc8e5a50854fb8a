/*
 * Posts requests to the game server once an init call has succeeded. LoggedCall goes through Call
 * and adds an analytics event and a log line. Call waits for InitCallTask, fills in the token and
 * the attributes, and posts to the path that PathOf builds. The init call shares PathOf and,
 * through LogInitCall, PayloadOf, so its events carry the same basic fields.
 */
using Engine;
using KestRune.Network;

namespace KestRune.GameServer;

/// <summary>All calls other than the init call. Each waits for the init call, and reports failures in its response.</summary>
public partial class GameServer
{
    static readonly TimeSpan LongestWaitForAgeVerification = TimeSpan.FromSeconds(5);

    /// <summary>Like <see cref="Call{TRequest, TSuccess}"/> on the game's server, with an analytics event of how it went.</summary>
    public static async Task<ResponseMessage<TSuccess, GameServerErrorResponse>> LoggedCall<TRequest, TSuccess>(string endpoint, TRequest request)
        where TRequest : GameServerRequest
    {
        var server = SDKCore.GameServer;
        var response = await server.Call<TRequest, TSuccess>(endpoint, request);
        SDKCore.Analytics.LogEvent("GS_Request_Completed", "endpoint", endpoint, PayloadOf(response));

        var outcome = response switch
        {
            { IsSuccessful: true } => $"completed {response.HttpStatusCode}",
            { ErrorData: { } error } => $"failed {response.HttpStatusCode} errorData: {error.ErrorCode} \"{error.Message}\"",
            _ => $"failed {response.HttpStatusCode} errorData: null",
        };
        server.logger.Info?.Log($"[RORIDU][GameServer] {endpoint} call {outcome}");
        return response;
    }

    public Task<ResponseMessage<TSuccess, GameServerErrorResponse>> Call<TRequest, TSuccess>(string url, TRequest request)
        where TRequest : GameServerRequest => Call<TRequest, TSuccess, GameServerErrorResponse>(url, request);

    /// <param name="url">The endpoint, such as "/rewards/consume".</param>
    /// <param name="request">What to ask. The token and the custom attributes are filled in here.</param>
    public async Task<ResponseMessage<TSuccess, TError>> Call<TRequest, TSuccess, TError>(string url, TRequest request)
        where TRequest : GameServerRequest
    {
        // Init sets Config and HttpClient before it starts the init call, so both can be used
        // after this wait. The wait has no time limit: if the init call was given up, it lasts
        // until a later one succeeds.
        await InitCallTask;
        // Read only after the wait, because on a first install the token arrives with the init
        // response.
        request.Token = Token();
        request.CustomAttributes = await GetCustomAttributes(url, LongestWaitForAgeVerification);
        logger.Info?.Log($"[RORIDU][GameServer] {url} custom_attributes count={request.CustomAttributes.Count}");
        return await HttpClient!.SendAsync<TRequest, TSuccess, TError>(PathOf(url), HttpMethod.Post, request);
    }

    static void LogInitCall(string eventName, ResponseMessage<InitCallResponse, GameServerErrorResponse> response, int retryCount, long startTime)
    {
        var payload = PayloadOf(response);
        payload["count"] = retryCount;
        payload["time_from_startup"] = startTime;
        SDKCore.Analytics.LogEvent(eventName, null, null, payload);
    }

    static Dictionary<string, object?> PayloadOf<TSuccess>(ResponseMessage<TSuccess, GameServerErrorResponse> response)
    {
        var payload = new Dictionary<string, object?>
        {
            ["time"] = response.MillisecondsSinceStart,
            ["http_code"] = response.HttpStatusCode,
        };
        // The key is left out when there is no error data, as after a success.
        if (response.ErrorData != null) payload["error"] = response.ErrorData.ErrorCode;
        return payload;
    }

    /// <summary>
    /// The endpoint must begin with a slash: with an ApiLevel of 3, "/init" becomes "/api/v3/init".
    /// </summary>
    string PathOf(string endpoint) => $"/api/v{ApiLevel}{endpoint}";

    async Task<Dictionary<string, string>> GetCustomAttributes(string endpoint, TimeSpan longestWait)
    {
        // A copy, so that what is added for this call does not end up in the shared
        // customAttributes.
        var attributes = new Dictionary<string, string>(customAttributes);
        try
        {
            await SDKCore.AgeVerification.DecorateAsync(
                attributes, longestWait, Config!.ServerUrl + PathOf(endpoint), fullPayload: false, CancellationToken.None);
        }
        catch (Exception error)
        {
            // A failed age check does not stop the call. It goes out with the attributes gathered
            // so far.
            RunningGame.Current.Journal.Exception(error);
        }

        return attributes;
    }
}
