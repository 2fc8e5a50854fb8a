using System.Net;
using System.Net.NetworkInformation;
using System.Net.Sockets;
using Engine;

namespace Kestrune.UserDataSnapshot;

/// <summary>
/// Moves a player's data folder from one copy of the game to another, for testers: "--getsnapshot" offers it as an archive,
/// "--setsnapshot ADDRESS" takes it from a server that has the archive unpacked.
/// </summary>
/// <remarks>Messages for the tester go straight to the journal, since no log level has been chosen this early.</remarks>
public static class UserDataSnapshot
{
    internal const string Tag = "[RORIDU][UserDataSnapshot]";

    const int Port = 8080;
    const string ExportPath = "/getsnapshot";

    /// <summary>Nothing may read the data folder before this has ended. Without either argument it ends at once.</summary>
    public static Task Init()
    {
        var folder = RunningGame.Current.Device.DataFolder;
        if (CommandLineArguments.Get("getsnapshot") != null) RunServer(folder);
        return CommandLineArguments.Get("setsnapshot") is { } address ? RestoreSnapshot(address, folder) : Task.CompletedTask;
    }

    /// <summary>Never fails: what goes wrong is logged, and the folder is then as it was.</summary>
    public static Task RestoreSnapshot(string address, string persistentDataPath) => new SnapshotRestore(address, persistentDataPath).Run();

    /// <summary>Answers anybody on the network, on other threads, until the game ends.</summary>
    /// <returns>Where it listens; null when it cannot.</returns>
    public static IPEndPoint? RunServer(string persistentDataPath, IPEndPoint? at = null)
    {
        var game = RunningGame.Current;
        try
        {
            at ??= new IPEndPoint(IPAddress.Parse(GetWifiIpAddress()), Port);
            var export = new SnapshotExport(persistentDataPath, game.Journal);
            var port = new DownloadPort(at, new(ExportPath, "snapshot.zip", "application/zip", export.ServeSnapshot), game.Journal);
            game.Lifecycle.Quitting += port.Dispose;
            var kind = Addresses().FirstOrDefault(one => one.Address.Equals(at.Address)).Kind;
            game.Journal.Info($"{Tag} Server started\n{Tag} http://{port.Address}{ExportPath} ({kind})");
            return port.Address;
        }
        catch (Exception error) when (error is SocketException or NetworkInformationException)
        {
            game.Journal.Error($"{Tag} No snapshot is offered at {at}: {error.Message}. End whatever uses that port and start again.");
            return null;
        }
    }

    public static string GetWifiIpAddress() => Addresses()
        .Where(static one => one.Kind != NetworkInterfaceType.Loopback)
        .OrderByDescending(static one => one.Kind == NetworkInterfaceType.Wireless80211)
        .Select(static one => one.Address)
        .FirstOrDefault(IPAddress.Loopback)
        .ToString();

    static IEnumerable<(IPAddress Address, NetworkInterfaceType Kind)> Addresses() =>
        from network in NetworkInterface.GetAllNetworkInterfaces()
        where network.OperationalStatus == OperationalStatus.Up || network.NetworkInterfaceType == NetworkInterfaceType.Loopback
        from unicast in network.GetIPProperties().UnicastAddresses
        where unicast.Address.AddressFamily == AddressFamily.InterNetwork
        select (unicast.Address, network.NetworkInterfaceType);
}
