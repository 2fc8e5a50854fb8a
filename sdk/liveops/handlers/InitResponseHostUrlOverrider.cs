using Engine;

namespace KestRune.LiveOps;

/// <summary>Moves all later calls to the server that the first answer names.</summary>
public sealed class InitResponseHostUrlOverrider(IHttpClient client, ILiveOpsLogger logger) : IResponseDistributor<InitResponseWithRequest>
{
    public void Distribute(InitResponseWithRequest response)
    {
        if (response.InitResponse.DebugResponse?.BaseHostOverride is not { Length: > 0 } host) return;
        if (WebAddress.Parse(host) is { } url) client.Url = url;
        else logger.LogError($"[KRNLiveOps] base_host_override \"{host}\" is no http or https address and is ignored.");
    }
}
