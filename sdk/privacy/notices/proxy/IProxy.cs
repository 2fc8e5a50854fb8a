using Kestrune.Analytics;

namespace Kestrune.Notices;

/// <summary>All that notices need of the SDK.</summary>
public interface IProxy
{
    IRemoteConfigProxy RemoteConfig { get; }

    IPersistenceProxy Persistence { get; }

    IAnalytics? Analytics { get; }
}
