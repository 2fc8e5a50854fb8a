using System.Diagnostics;
using System.Globalization;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>What the game may know of the machine, the system and itself.</summary>
public sealed class DeviceFacts : IDisposable
{
    const string UniqueIdSetting = "Engine.DeviceId";

    readonly RunningGame game;
    NetworkWatch? network;
    NetworkReach? pretended;

    internal DeviceFacts(RunningGame game)
    {
        this.game = game;
        Language = game.Stepped ? "en" : PlainLanguage(CultureInfo.CurrentUICulture);
        OpenWith = game.Stepped ? static _ => { } : address => AddressOpener.Open(address, game.Journal);
    }

    /// <summary>Raised when a deep link is opened while the game runs.</summary>
    public event Action<string>? AddressArrived;

    public string DataFolder => game.Files.DataFolder;

    public string BundleIdentifier => game.Setup.BundleIdentifier;

    public string AppVersion => game.Setup.AppVersion;

    public string Model { get; set; } = "Desktop";

    public string OperatingSystem { get; set; } = RuntimeInformation.OSDescription;

    /// <summary>The store that installed the game; empty for a plain copy.</summary>
    public string InstallerName { get; set; } = "";

    /// <summary>"en", "pt", "ja" …; Chinese is "zh-Hans" or "zh-Hant", or "zh" where the system does not say which.</summary>
    public string Language { get; set; }

    /// <summary>The deep link that started the game; empty without one.</summary>
    public string LaunchAddress => game.Setup.LaunchAddress;

    /// <summary>Always false: there is no editor to run the game in.</summary>
    public bool InsideEditor => false;

    /// <summary>
    /// The time since the process started. Unlike the game's clock, it counts the time before the first frame and within a frame.
    /// </summary>
    public TimeSpan ProgramAge
    {
        get
        {
            if (game.Stepped) return game.Clock.SinceStart;
            using var process = Process.GetCurrentProcess();
            return DateTime.UtcNow - process.StartTime.ToUniversalTime();
        }
    }

    public IClipboard Clipboard { get; set; } = new OwnClipboard();

    /// <summary>Whether a network is there; whoever knows better can set it. A server inside this process can always be reached.</summary>
    public NetworkReach Network
    {
        get => pretended ?? (game.Stepped || game.Setup.WebHandler != null ? NetworkReach.Local : (network ??= new NetworkWatch()).Reach);
        set => pretended = value;
    }

    /// <summary>Opens an address outside the game. Tests replace it to see what would be opened.</summary>
    public Action<Uri> OpenWith { get; set; }

    /// <summary>Tells this copy of the game from others.</summary>
    public string UniqueId => KeptId(UniqueIdSetting);

    /// <summary>An id that is drawn once and kept under this name. It says nothing about the machine.</summary>
    public string KeptId(string setting)
    {
        if (game.Settings.GetText(setting) is { Length: > 0 } known) return known;

        // Uses its own random source, so that a first start deals the same cards as any other. The name keeps a seeded game's ids apart.
        var drawn = new Chance(game.Setup.Seed + setting.Sum(letter => letter)).Guid().ToString();
        game.Settings.SetText(setting, drawn);
        game.Settings.Save();
        return drawn;
    }

    /// <summary>Shows a page or starts a letter outside the game. False for every other kind of address.</summary>
    public bool OpenAddress(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var parsed) || !AddressOpener.MayOpen(parsed)) return false;
        OpenWith(parsed);
        return true;
    }

    /// <summary>Called by the host, on the main thread.</summary>
    public void TakeAddress(string address) => AddressArrived?.Invoke(address);

    public void Dispose() => network?.Dispose();

    static string PlainLanguage(CultureInfo culture)
    {
        while (culture.Name is not ("zh-Hans" or "zh-Hant") && culture.Parent.Name != "") culture = culture.Parent;
        return culture.Name is "" ? "en" : culture.Name;
    }
}
