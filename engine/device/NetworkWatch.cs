using System.Net.NetworkInformation;

namespace Engine;

/// <summary>Knows whether a network is there without asking the system each time, which is far too slow for a frame.</summary>
sealed class NetworkWatch : IDisposable
{
    volatile bool up = NetworkInterface.GetIsNetworkAvailable();

    public NetworkWatch() => NetworkChange.NetworkAvailabilityChanged += Note;

    public NetworkReach Reach => up ? NetworkReach.Local : NetworkReach.None;

    public void Dispose() => NetworkChange.NetworkAvailabilityChanged -= Note;

    void Note(object? sender, NetworkAvailabilityEventArgs change) => up = change.IsAvailable;
}
