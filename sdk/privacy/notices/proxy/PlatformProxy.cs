/*
 * Ties notices to the SDK: both inner proxies are made once per instance, while analytics is
 * looked up at each access.
 */
using KestRune;
using Kestrune.Analytics;

namespace Kestrune.Notices;

/// <summary>Gives notices the SDK's own services.</summary>
public sealed class PlatformProxy : IProxy
{
    public IRemoteConfigProxy RemoteConfig { get; } = new PlatformRemoteConfigProxy();

    public IPersistenceProxy Persistence { get; } = new PlatformPersistenceProxy();

    public IAnalytics? Analytics => SDKCore.GetModule<IAnalytics>();
}
