namespace KestRune.LiveOps;

/// <summary>Makes the calls to one endpoint, never two at a time.</summary>
public interface IRequestHandler
{
    RequestToken RequestToken { get; }

    /// <summary>From now on nothing is sent while that token is busy.</summary>
    void AddBlockingRequestToken(RequestToken token);

    /// <summary>Starts a call that nobody waits for; its failure goes to the exception log.</summary>
    void Invoke();

    Task InvokeAsync();
}
