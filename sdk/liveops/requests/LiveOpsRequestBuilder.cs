/*
 * Copies what is known of the player, the device and the client into an envelope. The app id, the
 * client version and the UTC offset are fixed when the builder is made; the rest is asked for
 * again at each Build.
 */
using Engine;

namespace KestRune.LiveOps;

/// <summary>Fills in the envelope with the values of the moment.</summary>
public sealed class LiveOpsRequestBuilder(
    LiveOpsUser liveOpsUser,
    string? appId,
    string liveOpsVersion,
    string utcOffset,
    IDeviceUniqueIdentifier deviceUniqueIdentifier,
    IPlatformProvider platformProvider) : IRequestBuilder<LiveOpsRequest>
{
    public void Build(LiveOpsRequest request)
    {
        request.AppId = appId;
        request.InstallId = liveOpsUser.InstallId;
        request.UserId = liveOpsUser.UserId;
        request.AppVersion = RunningGame.Current.Device.AppVersion;
        request.Platform = platformProvider.GetPlatform();
        request.LiveOpsVersion = liveOpsVersion;
        // The request gets its own list of new records, and the player's attributes are only read
        // here, not cleared.
        request.Attributes = [.. liveOpsUser.Attributes.Select(pending => new LiveOpsRequest.Attribute(pending.Key, new(pending.Value)))];
        request.LanguageCode = LanguageCode.Get();
        request.UtcOffset = utcOffset;
        request.Idfv = deviceUniqueIdentifier.GetDeviceUniqueIdentifier();
    }
}
