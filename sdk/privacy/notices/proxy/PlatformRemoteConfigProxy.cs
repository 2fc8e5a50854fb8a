/*
 * Forwards to SDKCore.RemoteConfig and keeps nothing itself, so listeners attach to the SDK's own
 * event and each read of Notices asks the configuration again.
 */
using KestRune;

namespace Kestrune.Notices;

/// <summary>The notices in the remote configuration.</summary>
public sealed class PlatformRemoteConfigProxy : IRemoteConfigProxy
{
    public event Action? Updated
    {
        add => SDKCore.RemoteConfig.Updated += value;
        remove => SDKCore.RemoteConfig.Updated -= value;
    }

    public Task FetchingTask => SDKCore.RemoteConfig.FetchingTask;

    public IReadOnlyList<NoticeEntry?>? Notices => SDKCore.RemoteConfig.Get<List<NoticeEntry?>>(NoticesConstants.RemoteConfigKey);
}
