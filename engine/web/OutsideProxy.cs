using System.Net;

namespace Engine;

/// <summary>The system's proxy for other machines only. It could not reach this one, and must not see what is said here.</summary>
sealed class OutsideProxy(IWebProxy system) : IWebProxy
{
    public ICredentials? Credentials
    {
        get => system.Credentials;
        set => system.Credentials = value;
    }

    public Uri? GetProxy(Uri destination) => destination.IsLoopback ? null : system.GetProxy(destination);

    public bool IsBypassed(Uri host) => host.IsLoopback || system.IsBypassed(host);
}
