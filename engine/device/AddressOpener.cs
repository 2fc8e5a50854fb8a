using System.ComponentModel;
using System.Diagnostics;

namespace Engine;

/// <summary>Opens an address in the player's browser or mail program.</summary>
static class AddressOpener
{
    /// <summary>Some addresses come from servers, and on some systems the same call would start any program file.</summary>
    public static bool MayOpen(Uri address) => address.Scheme is "http" or "https" or "mailto";

    public static void Open(Uri address, Journal journal)
    {
        var start = OperatingSystem.IsWindows()
            ? new ProcessStartInfo(address.AbsoluteUri) { UseShellExecute = true }
            : new ProcessStartInfo(OperatingSystem.IsMacOS() ? "open" : "xdg-open", [address.AbsoluteUri]);
        try
        {
            using var started = Process.Start(start);
        }
        catch (Win32Exception error)
        {
            journal.Warning($"No program opens {address}: {error.Message}. Choose a browser in the system's settings.");
        }
    }
}
