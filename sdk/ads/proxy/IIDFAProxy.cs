namespace Kestrune.Ads.Proxy;

/// <summary>The advertising id, and the player's permission to use it.</summary>
public interface IIDFAProxy
{
    event Action? Updated;

    Task<string> Get();

    /// <summary>"NotDetermined", "Restricted", "Denied" or "Authorized".</summary>
    string Status();

    Task RequestAuthorization();
}
