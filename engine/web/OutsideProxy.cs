using System.Net;

namespace Engine;

/// <summary>Uses the system's proxy for other machines only. A proxy could not reach this machine, and must not see its local traffic.</summary>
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
