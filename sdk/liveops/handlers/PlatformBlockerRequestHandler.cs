/*
 * Wraps another handler and forwards to it, but lets Invoke and InvokeAsync through only when the
 * platform is not Platform.Other. The token is the inner handler's own, so whoever waits on it
 * waits for the real work.
 */
namespace KestRune.LiveOps;

/// <summary>Keeps a handler silent on a system that the server does not serve.</summary>
public sealed class PlatformBlockerRequestHandler(IRequestHandler requestHandler, IPlatformProvider platformProvider, ILiveOpsLogger logger)
    : IRequestHandler
{
    public RequestToken RequestToken => requestHandler.RequestToken;

    public void AddBlockingRequestToken(RequestToken token) => requestHandler.AddBlockingRequestToken(token);

    public void Invoke()
    {
        if (CheckPlatform()) requestHandler.Invoke();
    }

    /// <summary>
    /// On a blocked platform the caller gets a finished task rather than an exception, and the
    /// token keeps its state.
    /// </summary>
    public Task InvokeAsync() => CheckPlatform() ? requestHandler.InvokeAsync() : Task.CompletedTask;

    bool CheckPlatform()
    {
        var platform = platformProvider.GetPlatform();
        if (platform != Platform.Other) return true;
        logger.LogError(
            $"[KRNLiveOps] Current build platform ({platform}) is not supported. Please switch target build platform to IOS or Android.");
        return false;
    }
}
