using Engine;

namespace KestRune.LiveOps;

/// <summary>Decides when a call may go out. Its subclasses know what to send and what to do with the answer.</summary>
public abstract class BaseRequestHandler(bool completed, RequestOrder requestOrder, ILiveOpsLogger logger, IHttpClient client) : IRequestHandler
{
    readonly List<RequestToken> blockingRequestTokens = [];

    public RequestToken RequestToken { get; } = new(completed);

    protected ILiveOpsLogger Logger => logger;

    protected IHttpClient Client => client;

    public void AddBlockingRequestToken(RequestToken token) => blockingRequestTokens.Add(token);

    public void Invoke() => InvokeAsync().Forget();

    public virtual async Task InvokeAsync()
    {
        if (requestOrder == RequestOrder.Interruption && !RequestToken.Free) return;

        // All who wait wake up together, and only the first finds the token free.
        while (!RequestToken.Free) await RequestToken.Task;
        RequestToken.SetBusy();
        try
        {
            foreach (var token in blockingRequestTokens) await token.Task;
            await HandleAsync();
        }
        finally
        {
            RequestToken.SetFree();
        }
    }

    protected static TRequest CreateRequest<TRequest>(IServiceLocator serviceLocator) =>
        serviceLocator.GetService<ILiveOpsRequestCreator<TRequest>>().Create();

    protected abstract Task HandleAsync();

    protected Task<ResponseMessage<TResponse, ErrorResponse>> Post<TResponse>(string path, LiveOpsRequest request) =>
        client.SendAsync<LiveOpsRequest, TResponse, ErrorResponse>(path, HttpMethod.Post, request);
}
