/*
 * Answers with the engine's unique id of the device, read at each call.
 */
using Engine;

namespace KestRune.LiveOps;

/// <inheritdoc/>
public sealed class DeviceUniqueIdentifier : IDeviceUniqueIdentifier
{
    public string GetDeviceUniqueIdentifier() => RunningGame.Current.Device.UniqueId;
}
