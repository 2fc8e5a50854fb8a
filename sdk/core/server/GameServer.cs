using System.Security.Cryptography;
using System.Text;
using Engine;
using KestRune.Network;
using Kestrune.Logging;

namespace KestRune.GameServer;

/// <summary>
/// Talks to the game server. The init call registers the game and brings its settings; it runs at the start and again when
/// something has changed. Every other call waits until an init call has succeeded.
/// </summary>
public partial class GameServer
{
    const string TokenPrefsKey = "KRN_GameServer_Token";
    const string InstallIdPrefsKey = "KRN_GameServer_InstallId";
    const string ExternalIdPrefsKey = "KRN_GameServer_ExternalId";
    const string ForceUpdatePrefsKey = "KRN_GameServer_ForceUpdate";

    readonly Dictionary<string, string> customAttributes = [];
    readonly Kestrune.Logging.ILogger logger = LoggerFactory.Default.GetLogger();
    string? buildVariant;

    public GameServer(IHttpClient? httpClient = null) => HttpClient = httpClient;

    /// <summary>The version of the protocol, which is part of every path.</summary>
    public int ApiLevel { get; } = 4;

    public GameServerConfig? Config { get; set; }

    public IHttpClient? HttpClient { get; private set; }

    public string InstallId => RunningGame.Current.Device.KeptId(InstallIdPrefsKey);

    public string ExternalId => RunningGame.Current.Device.KeptId(ExternalIdPrefsKey);

    public bool DebugMode => SDKCore.RemoteConfig.GetBool("debug/enabled") || RunningGame.Current.Device.InsideEditor;

    /// <summary>Better set in the packaged settings than here.</summary>
    public string? BuildVariant
    {
        get => buildVariant ?? Config?.BuildVariant;
        set => buildVariant = value;
    }

    /// <summary>True while the server refuses this version of the game; an update clears it.</summary>
    public bool ShowForceUpdatePopup
    {
        get => Settings.GetText(ForceUpdatePrefsKey) == RunningGame.Current.Device.AppVersion;
        set => Settings.SetText(ForceUpdatePrefsKey, value ? RunningGame.Current.Device.AppVersion : "");
    }

    static StoredSettings Settings => RunningGame.Current.Settings;

    /// <summary>The session token, or empty text.</summary>
    public string Token() => Settings.GetText(TokenPrefsKey);

    public void InvalidateToken()
    {
        logger.Info?.Log("[RORIDU][GameServer] - Token invalidated");
        Settings.Delete(TokenPrefsKey);
    }

    /// <summary>Every later request carries the attribute.</summary>
    public void SetCustomAttribute(string key, string value) => customAttributes[key] = value;

    /// <summary>Proves to other services that a message comes from the game.</summary>
    public string ComputeSignature(string message) =>
        Convert.ToHexStringLower(HMACSHA256.HashData(Encoding.UTF8.GetBytes(Config?.SignatureKey ?? ""), Encoding.UTF8.GetBytes(message)));
}
